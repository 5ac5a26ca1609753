import { render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import TabViewOrderOfflineDetailList from './jobs/TabViewOrderOfflineDetailList';
import OrderOfflineListTab from './OrderOfflineListTab';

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

test('a delivery shows where nothing has to be installed', async () => {
  renderScreen(store, TabViewOrderOfflineDetailList, { receiptNo: 'R2600102' });
  await screen.findByText('Siap Kirim');
});
