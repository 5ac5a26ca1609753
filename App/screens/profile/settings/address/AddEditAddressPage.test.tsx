import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { keepToken } from '@/http/token';
import type { ScreenProps } from '@/navigation/params';
import AddressActions from '@/store/address';
import { createTestStore } from '../../../../../scripts/test/appStore';
import AddEditAddressPage from './AddEditAddressPage';

const { backend, store, ask, until } = createTestStore();

test('a late answer takes no correction away that was typed since, or is being chosen', async () => {
  await backend.patch({ sessions: { token: 1001 } });
  await keepToken('token');
  const [address] = await ask(AddressActions.addressRequest(), (state) => state.address.data);
  const goBack = jest.fn();
  const props = {
    navigation: { goBack, canGoBack: () => true },
    route: { params: { data: { action: 'Ubah', address, customer_id: 1001 } } },
  } as unknown as ScreenProps<'AddEditAddressPage'>;
  render(
    <Provider store={store}>
      <AddEditAddressPage {...props} />
    </Provider>,
  );
  const type = (code: string) => fireEvent.changeText(screen.getByLabelText('Kode Pos'), code);
  const save = () => fireEvent.press(screen.getByRole('button', { name: 'Simpan' }));
  const held = async () => (await backend.data()).customers[1001]?.addresses[0]?.post_code;

  await backend.delay('/api/domvela/customer/address', 100);
  type('11111');
  save();
  type('22222');
  await act(() => until(({ address: { success } }) => success).then(() => {}));
  expect(await held()).toBe('11111');
  expect(goBack).not.toHaveBeenCalled();

  store.dispatch(AddressActions.addressResetSuccess());
  save();
  fireEvent.press(screen.getByRole('button', { name: /^Pilih Provinsi/ }));
  await act(() => until(({ address: { success } }) => success).then(() => {}));
  expect(await held()).toBe('22222');
  expect(goBack).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Tutup' }));
  await waitFor(() => expect(goBack).toHaveBeenCalled());
});
