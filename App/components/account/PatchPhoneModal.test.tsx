import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createCustomerStore } from '../../../scripts/test/customerStore';
import PatchPhoneModal from './PatchPhoneModal';

const { store, signIn, profile } = createCustomerStore();

test('the phone number that stands in the field is the one that is saved', async () => {
  await signIn('sari@example.test');
  const close = jest.fn();
  render(
    <Provider store={store}>
      <PatchPhoneModal patchPhoneModal handleClosePhoneModal={close} />
    </Provider>,
  );
  const field = screen.getByLabelText('No. Telepon');
  fireEvent.changeText(field, '081300000001');
  fireEvent.press(screen.getByRole('button', { name: 'Lanjutkan' }));
  await screen.findByRole('button', { name: 'Lanjutkan', busy: true });
  fireEvent.changeText(field, '081300000002');
  await waitFor(() => expect(close).toHaveBeenCalled());
  screen.getByDisplayValue(String((await profile()).phone));
});
