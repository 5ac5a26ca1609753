import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import StampsForVoucher from './StampsForVoucher';

const { store, signIn } = createCustomerStore();

test('a dialog that is opened again says nothing of the last refusal', async () => {
  await signIn('rina@example.test');
  const dialog = (open: boolean) => (
    <Provider store={store}>
      <NavigationContext value={{ isFocused: () => true } as never}>
        <StampsForVoucher
          voucher={{ voucher_code: 'UNKNOWN', voucher_amount: 10_000 } as never}
          open={open}
          onClose={() => rerender(dialog(false))}
          messages={{} as never}
        />
      </NavigationContext>
    </Provider>
  );
  const { rerender } = render(dialog(true));
  fireEvent.press(screen.getByRole('button', { name: 'Setuju' }));
  await screen.findByText(/tidak dapat ditukar/);
  fireEvent.press(screen.getByRole('button', { name: 'Batalkan' }));
  rerender(dialog(true));
  screen.getByRole('button', { name: 'Setuju' });
  expect(screen.queryByText(/tidak dapat ditukar/)).toBeNull();
});
