import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createCustomerStore } from '../../../../../scripts/test/customerStore';
import { renderScreen } from '../../../../../scripts/test/renderScreen';
import ChangeEmail from './ChangeEmail';

const { backend, store, signIn } = createCustomerStore();

const send = (email: string) => {
  fireEvent.changeText(screen.getByLabelText('Email Baru'), email);
  fireEvent.press(screen.getByRole('button', { name: 'Kirim' }));
};

test('an address that was given up is not the one that the code confirms', async () => {
  await signIn('budi@example.test');
  await backend.delay('/api/domvela/otp/check', 200);
  const { navigation, unmount } = renderScreen(store, ChangeEmail);
  send('salah@example.test');
  navigation.isFocused = () => false;
  unmount();

  const { navigation: newNavigation } = renderScreen(store, ChangeEmail);
  send('benar@example.test');
  await waitFor(() => expect(newNavigation.replace).toHaveBeenCalled());
  await new Promise((resolve) => setTimeout(resolve, 400));
  expect(store.getState().otp.dataTemp).toBe('benar@example.test');
});
