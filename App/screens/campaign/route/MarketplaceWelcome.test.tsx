import { NavigationContext } from '@react-navigation/native';
import { act, render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import MarketplaceWelcome from './MarketplaceWelcome';

const { store, signIn } = createCustomerStore();

test('a customer who has opened another page is signed out only when they come back', async () => {
  await signIn('rina@example.test');
  let isFocused = false;
  const comeBack: (() => void)[] = [];
  const addListener = (_: string, listener: () => void) => {
    comeBack.push(listener);
    return () => {};
  };
  render(
    <Provider store={store}>
      <NavigationContext value={{ isFocused: () => isFocused, addListener } as never}>
        <MarketplaceWelcome
          order={{ order: 'MP-1003', marketplace: 'Pasar', autoLogin: 1 }}
          messages={{} as never}
        />
      </NavigationContext>
    </Provider>,
  );
  await waitFor(() => expect(comeBack).toHaveLength(1));
  expect(store.getState().auth.user).toBeTruthy();
  isFocused = true;
  act(() => comeBack[0]?.());
  await waitFor(() => expect(store.getState().auth.user).toBeFalsy());
});
