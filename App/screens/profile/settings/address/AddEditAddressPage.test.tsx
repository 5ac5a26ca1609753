import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import Front from '@/kit/page/Front';
import type { ScreenProps } from '@/navigation/params';
import AddressActions from '@/store/address';
import { createCustomerStore } from '../../../../../scripts/test/customerStore';
import { renderScreen } from '../../../../../scripts/test/renderScreen';
import AddEditAddressPage from './AddEditAddressPage';

const { backend, store, ask, until, signIn } = createCustomerStore();

test('a late answer does not close a form in which the shopper is correcting something', async () => {
  await signIn('rina@example.test');
  const [address] = await ask(AddressActions.addressRequest(), (state) => state.address.data);
  const goBack = jest.fn();
  let isInFront = true;
  const navigation = {
    goBack,
    canGoBack: () => true,
    isFocused: () => isInFront,
    addListener: jest.fn((_event: string, _listener: () => void) => jest.fn()),
  };
  const props = {
    navigation,
    route: { params: { data: { action: 'Ubah', address, customer_id: 1001 } } },
  } as unknown as ScreenProps<'AddEditAddressPage'>;
  const page = () => (
    <Provider store={store}>
      <NavigationContext value={props.navigation as never}>
        <Front isInFront={isInFront}>
          <AddEditAddressPage {...props} />
        </Front>
      </NavigationContext>
    </Provider>
  );
  const { rerender } = render(page());
  const type = (code: string) => fireEvent.changeText(screen.getByLabelText('Kode Pos'), code);
  const save = () => fireEvent.press(screen.getByRole('button', { name: 'Simpan' }));
  const savedPostCode = async () => (await backend.data()).customers[1001]?.addresses[0]?.post_code;

  await backend.delay('/api/domvela/customer/address', 100);
  type('11111');
  save();
  type('22222');
  await act(() => until(({ address: { success } }) => success).then(() => {}));
  expect(await savedPostCode()).toBe('11111');
  expect(goBack).not.toHaveBeenCalled();

  store.dispatch(AddressActions.addressResetSuccess());
  save();
  fireEvent.press(screen.getByRole('button', { name: /^Pilih Provinsi/ }));
  await act(() => until(({ address: { success } }) => success).then(() => {}));
  expect(await savedPostCode()).toBe('22222');
  expect(goBack).not.toHaveBeenCalled();
  // While another page covers the form, going back would close that page.
  isInFront = false;
  rerender(page());
  await waitFor(() => expect(navigation.addListener).toHaveBeenCalled());
  expect(goBack).not.toHaveBeenCalled();
  const comeBack = navigation.addListener.mock.lastCall?.[1];
  act(() => comeBack?.());
  expect(goBack).toHaveBeenCalled();
});

test('a form that is opened again begins with the address as it is now', async () => {
  await signIn('rina@example.test');
  const addresses = await ask(AddressActions.addressRequest(), (state) => state.address.data);
  const [address = null] = addresses;
  const changed = addresses.map((each) => ({ ...each, post_code: '11530' }));
  store.dispatch(AddressActions.addressSuccess(changed));
  const { unmount } = renderScreen(store, AddEditAddressPage, {
    data: { action: 'Ubah', address, customer_id: 1001 },
  });
  expect(screen.getByLabelText('Kode Pos').props.value).toBe('11530');
  unmount();
});

test('a new address begins empty, though the address book has one without an id', async () => {
  await signIn('rina@example.test');
  const addresses = await ask(AddressActions.addressRequest(), (state) => state.address.data);
  const unnumbered = addresses.map((each) => ({ ...each, address_id: '' }));
  store.dispatch(AddressActions.addressSuccess(unnumbered));
  const { unmount } = renderScreen(store, AddEditAddressPage);
  expect(screen.getByLabelText('Kode Pos').props.value).toBe('');
  unmount();
});
