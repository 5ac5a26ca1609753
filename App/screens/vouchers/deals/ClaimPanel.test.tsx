import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { VoucherDeal } from '@/types/voucher';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import ClaimPanel from './ClaimPanel';

const { backend, store, signIn, until } = createCustomerStore();
const MAYA = 1006;

test('a customer who became a member in a store is refused a deal for members once at most', async () => {
  await signIn('maya@example.test');
  const deal = (await backend.data()).deals[804] as VoucherDeal;
  const tell = jest.fn();
  render(
    <Provider store={store}>
      <NavigationContext value={{ navigate: jest.fn() } as never}>
        <ClaimPanel deal={deal} messages={{ tell, tellIfGone: jest.fn() } as never} />
      </NavigationContext>
    </Provider>,
  );
  const claim = () => {
    fireEvent.press(screen.getByRole('button', { name: 'Voucher Online' }));
    fireEvent.press(screen.getByRole('button', { name: 'Ya' }));
  };
  await backend.patch({ customers: { [MAYA]: { profile: { is_paid_member: true } } } });
  claim();
  await waitFor(() => expect(tell).toHaveBeenCalled());
  await act(() => until(({ user }) => user.user?.is_paid_member).then(() => {}));
  claim();
  await screen.findByText('Voucher Berhasil Diklaim');
});
