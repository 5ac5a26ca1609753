import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createCustomerStore } from '../../../../../scripts/test/customerStore';
import PaymentChoice from './PaymentChoice';

const { backend, store, signIn, until } = createCustomerStore();
const MAYA = 1006;

test('a customer who has paid at a till is shown as a member once the code is closed', async () => {
  await signIn('maya@example.test');
  render(
    <Provider store={store}>
      <NavigationContext value={{ navigate: jest.fn() } as never}>
        <PaymentChoice code="TDM0001006" onPay={jest.fn()} />
      </NavigationContext>
    </Provider>,
  );
  fireEvent.press(screen.getByRole('radio', { name: 'Pembayaran di Toko' }));
  fireEvent.press(screen.getByRole('button', { name: 'Jadi Member Sekarang' }));
  await backend.patch({ customers: { [MAYA]: { profile: { is_paid_member: true } } } });
  fireEvent.press(screen.getByRole('button', { name: 'Kembali' }));
  await act(() => until(({ user }) => user.member.point !== undefined).then(() => {}));
});
