import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createCustomerStore } from '../../../../../scripts/test/customerStore';
import { renderScreen } from '../../../../../scripts/test/renderScreen';
import EditEmailPhonePage from './EditEmailPhonePage';

const { store, signIn } = createCustomerStore();

test('the code confirms the address that stands in the field', async () => {
  await signIn('budi@example.test');
  const { navigation } = renderScreen(store, EditEmailPhonePage, { data: 'email' });
  const field = screen.getByLabelText('Email Baru');
  fireEvent.changeText(field, 'satu@example.test');
  fireEvent.press(screen.getByRole('button', { name: 'Ganti' }));
  await screen.findByRole('button', { name: 'Ganti', busy: true });
  fireEvent.changeText(field, 'dua@example.test');
  await waitFor(() => expect(navigation.navigate).toHaveBeenCalled());
  screen.getByDisplayValue(String(store.getState().otp.dataTemp));
});
