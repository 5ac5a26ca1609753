import { render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { retryNow } from '@/http/nextTry';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import TabViewOrderOfflineDetailList from './jobs/TabViewOrderOfflineDetailList';
import OrderOfflineListTab from './OrderOfflineListTab';
import { createLookUp } from './purchaseExtras';

const { backend, store, signIn } = createCustomerStore();

test('a purchase leads to its receipt and to its deliveries', async () => {
  await signIn('rina@example.test');
  const data = { rows: [{ receive_no: 'R2600102' }], count: 1 };
  const path = '/api/domvela/user/domvela/transaction-list';
  await backend.rule({ path, body: { error: null, data } });
  render(
    <Provider store={store}>
      <OrderOfflineListTab />
    </Provider>,
  );
  await waitFor(() => {
    screen.getByText('E-receipt');
    screen.getByText('Pengiriman & Instalasi');
  });
});

test('the button to a receipt appears by itself after a failed look-up', async () => {
  await signIn('rina@example.test');
  await backend.rule({ path: '/api/domvela/user/domvela/digital-receipt', drop: true, times: 1 });
  const show = jest.fn();
  const receive_no = 'R2600102';
  createLookUp(show)([{ receive_no, store_name: '', trxdate: '', amount: 0, point: 0 }]);
  await waitFor(() => {
    retryNow();
    expect(show).toHaveBeenLastCalledWith({ [receive_no]: { hasJobs: true, hasReceipt: true } });
  });
});

test('a delivery shows where nothing has to be installed', async () => {
  renderScreen(store, TabViewOrderOfflineDetailList, { receiptNo: 'R2600102' });
  await screen.findByText('Siap Kirim');
});
