import { screen } from '@testing-library/react-native';
import { createTestStore } from '../../../../../scripts/test/appStore';
import { renderScreen } from '../../../../../scripts/test/renderScreen';
import ChangePaymentPage from './ChangePaymentPage';

const { store } = createTestStore();

test.each([
  [null, '2 kali'],
  [1, '1 kali'],
  [2, null],
  [-1, null],
])('after %s changes of the payment there are left: %s', (hasChangedPayment, chancesText) => {
  renderScreen(store, ChangePaymentPage, { paymentId: '1', hasChangedPayment });
  if (chancesText) screen.getByText(chancesText);
  else screen.getByText(/tidak dapat diubah lagi/);
  screen.getByRole('button', { name: 'Ubah Metode Pembayaran', disabled: !chancesText });
});
