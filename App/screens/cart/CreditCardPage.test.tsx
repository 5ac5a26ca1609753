import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { ScreenProps } from '@/navigation/params';
import { featureFlags } from '@/platform/featureFlags';
import { createCustomerStore } from '../../../scripts/test/customerStore';
import { renderScreen } from '../../../scripts/test/renderScreen';
import CreditCardPage from './CreditCardPage';
import EditCreditCardPage from './EditCreditCardPage';

const { backend, store, signIn } = createCustomerStore();

test('the first card can be added, though the back end refuses to send an empty list', async () => {
  await signIn('rina@example.test');
  featureFlags.receive({ showAddEditCardButton: true });
  const body = { error: true, message: 'Kartu tidak ditemukan' };
  await backend.rule({ path: '/api/domvela/customer/card', body });
  const { navigation } = renderScreen(store, CreditCardPage);
  fireEvent.press(await screen.findByRole('button', { name: 'Tambah Kartu' }));
  expect(navigation.navigate).toHaveBeenCalledWith('EditCreditCardPage', { option: 'add' });
  screen.unmount();

  // A card that was just registered may appear in the list a moment later.
  renderScreen(store, CreditCardPage, { option: 'add', verified: '48111111-1114' });
  await screen.findByRole('button', { name: 'Coba Lagi' });
  expect(screen.queryByRole('button', { name: 'Tambah Kartu' })).toBeNull();
});

test('the message about a card stays the same while it closes', async () => {
  await signIn('rina@example.test');
  const pageWith = (params: object) => {
    const props = { navigation: {}, route: { params } } as ScreenProps<'CreditCardPage'>;
    return (
      <Provider store={store}>
        <CreditCardPage {...props} />
      </Provider>
    );
  };
  render(pageWith({ option: 'add', verified: '35281111-0000' }));
  await screen.findByText('Kartu Belum Tersimpan');
  screen.rerender(pageWith({ option: null }));
  screen.getByText('Kartu Belum Tersimpan');
});

test('the bank’s page also opens if the customer was on another page when its address came', async () => {
  await signIn('rina@example.test');
  featureFlags.receive({ showAddEditCardButton: true });
  const body = { error: null, data: { redirect_url: 'https://bank.example.test/' } };
  await backend.rule({ path: '/api/domvela/customer/card/verify', body });
  const { navigation } = renderScreen(store, EditCreditCardPage, { option: 'add' });
  const type = (label: string, text: string) =>
    fireEvent.changeText(screen.getByLabelText(label), text);
  type('Nomor Kartu Kredit / Debit', '4811111111111114');
  type('Nama Lengkap', 'Rina');
  type('Tahun kedaluwarsa', '12/39');
  type('CVV', '123');
  fireEvent.press(screen.getByRole('button', { name: 'Simpan' }));
  navigation.isFocused = () => false;
  await screen.findByRole('heading', { name: 'Verifikasi' });
});
