import { act, screen } from '@testing-library/react-native';
import { onNotificationOpened } from '@/navigation/notifications/PushNotifications';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import VoucherDealsPage from './VoucherDealsPage';

const { backend, store } = createCustomerStore();

test('a notification about a new deal also updates the list if that is open already', async () => {
  renderScreen(store, VoucherDealsPage);
  await screen.findByText('Voucher 50 ribu untuk sofa');
  await backend.patch({ deals: { 801: { title: 'Voucher 55 ribu untuk sofa' } } });
  await act(() => onNotificationOpened({ data: { page_type: 'voucher-deals' } }));
  await screen.findByText('Voucher 55 ribu untuk sofa');
});
