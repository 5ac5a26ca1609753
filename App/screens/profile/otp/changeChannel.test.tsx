import { act, fireEvent, screen } from '@testing-library/react-native';
import OtpActions from '@/store/otp';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import ValidateOtp from './ValidateOtp';

const { backend, store, ask } = createCustomerStore();

test('whoever changes the channel no longer waits for a code on the old one', async () => {
  const contact = { action: 'register', phone: '081300001111', email: 'putu@example.test' };
  const sending = { ...contact, channel: 'message', is_resend: 0, customer_id: '0' };
  store.dispatch(OtpActions.otpSaveDataGenerate(contact));
  await ask(OtpActions.otpGenerateRequest(sending), ({ otp }) => otp.successGenerate);
  renderScreen(store, ValidateOtp);

  await backend.delay('/api/domvela/otp/send', 50);
  act(() => {
    store.dispatch(OtpActions.otpGenerateRequest({ ...sending, is_resend: 1 }));
  });
  fireEvent.press(screen.getByRole('button', { name: 'Ganti Metode Verifikasi' }));
  await act(() => new Promise((resolve) => setTimeout(resolve, 150)));
  expect(store.getState().otp).toMatchObject({ successGenerate: false, dataTemp: contact });
});
