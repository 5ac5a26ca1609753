import { NavigationContext } from '@react-navigation/native';
import { render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import MarketplaceWelcome from './MarketplaceWelcome';

const { store, signIn } = createCustomerStore();

test('a customer is signed out on the page of the link, but not on one that they have opened since', async () => {
  await signIn('rina@example.test');
  const open = (isFocused: boolean) =>
    render(
      <Provider store={store}>
        <NavigationContext value={{ isFocused: () => isFocused, addListener: () => {} } as never}>
          <MarketplaceWelcome
            order={{ order: 'MP-1003', marketplace: 'Pasar', autoLogin: 1 }}
            messages={{} as never}
          />
        </NavigationContext>
      </Provider>,
    );
  const { unmount } = open(false);
  // This says that the order was looked up.
  await screen.findByText(/telah digunakan/);
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(store.getState().auth.user).toBeTruthy();
  unmount();
  open(true);
  await waitFor(() => expect(store.getState().auth.user).toBeFalsy());
});
