import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import OtpActions from '@/store/otp';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import OtpChannelItem from './OtpChannelItem';
import ValidateOption from './ValidateOption';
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

test('a slow phone that reports two taps on a channel at once requests one code', async () => {
  render(
    <Provider store={store}>
      <OtpChannelItem item="message" />
    </Provider>,
  );
  const before = await backend.requests();
  act(() => {
    for (const _ of ['tap', 'tap']) fireEvent.press(screen.getByRole('button'));
  });
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(await backend.requests()).toHaveLength(before.length + 1);
});

test('a new customer whose e-mail address has an account already can go back to change it', async () => {
  const contact = { action: 'register', phone: '081300001111', email: 'rina@example.test' };
  const query = { action: contact.action, verification_input: contact.phone };
  store.dispatch(OtpActions.otpChoicesRequest(query, contact));
  renderScreen(store, ValidateOption);
  fireEvent.press(await screen.findByRole('button', { name: /SMS/ }));
  await screen.findByText(/^Email sudah terdaftar/);
  screen.getByRole('button', { name: 'Kembali' });
});
