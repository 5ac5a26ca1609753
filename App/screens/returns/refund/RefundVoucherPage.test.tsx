import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { invalidateTags } from '@/http/tags';
import { PAID_OUT } from '@/shop/refund';
import UserActions from '@/store/user';
import { SAMPLE_PASSWORD } from '../../../../backend/samples/customers';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import RefundVoucherPage from './RefundVoucherPage';

const { backend, store, ask, signIn } = createCustomerStore();
const RINA = 1001;
const TICK = 'Data yang saya masukkan sudah sesuai dan benar';
const account = {
  customer_rekening_id: 401,
  account_name: 'Budi',
  account_number: '5550001',
  branch_name: 'Bogor',
  bic: 'BNI',
  phone: '081200000001',
};

beforeEach(async () => {
  await signIn('rina@example.test');
  const wallet = await ask(
    UserActions.userOnlineVoucherRequest(),
    ({ user }) => !user.fetchingOnlineVoucher && user.onlineVoucher,
  );
  const data = wallet.voucher_list.find(({ voucher_code }) => voucher_code === 'RFD-7K2M');
  renderScreen(store, RefundVoucherPage, { data });
  await screen.findByText(/^1234567890/);
  fireEvent.changeText(screen.getByLabelText('Kata Sandi Domvela'), SAMPLE_PASSWORD);
  fireEvent.press(screen.getByRole('checkbox', { name: TICK }));
});

/** Changes the bank accounts as another device would. */
const setAccounts = (accounts: object[]) => backend.patch({ bankAccounts: { [RINA]: accounts } });

const cashOut = () => fireEvent.press(screen.getByRole('button', { name: 'Cairkan' }));

test('the money goes to the account that was ticked, even if another one now comes first', async () => {
  const { bankAccounts } = await backend.data();
  await setAccounts([account, ...(bankAccounts[RINA] ?? [])]);
  await act(async () => invalidateTags(['bankAccounts']));
  await waitFor(() => expect(store.getState().voucher.bankAccount).toHaveLength(2));
  cashOut();
  await screen.findByText('Nama pemilik rekening');
  screen.getByText('1234567890');
});

test('an account that was just added is chosen without a tick, and can be changed for a former one', async () => {
  const { bankAccounts } = await backend.data();
  fireEvent.press(screen.getByRole('button', { name: 'Tambah nomor rekening' }));
  // Until the new account is loaded, the former one must not get the money.
  screen.getByRole('checkbox', { name: TICK, checked: false });
  await setAccounts([...(bankAccounts[RINA] ?? []), account]);
  await act(async () => invalidateTags(['bankAccounts']));
  fireEvent.press(await screen.findByRole('button', { name: /^5550001/ }));
  screen.getByRole('checkbox', { name: TICK, checked: false });
  // The sheet takes no taps until it has opened.
  await waitFor(() => {
    fireEvent.press(screen.getByText(/^1234567890/));
    screen.getByRole('button', { name: /^1234567890.*Rekening tujuan/ });
  });
});

test('when the ticked account is gone, another one takes its place without the tick', async () => {
  await setAccounts([account]);
  cashOut();
  await screen.findByText('Rekening tidak ditemukan');
  await screen.findByText(/^5550001/);
  screen.getByRole('checkbox', { name: TICK, checked: false });
  screen.getByRole('button', { name: 'Cairkan', disabled: true });
});

test('a voucher that was paid out already is not offered again', async () => {
  const { wallets } = await backend.data();
  const online = wallets[RINA]?.online.map((each) => ({ ...each, is_refunded: true }));
  await backend.patch({ wallets: { [RINA]: { online } } });
  cashOut();
  await screen.findByText(PAID_OUT);
  expect(screen.queryByText('Nomor rekening')).toBeNull();
});
