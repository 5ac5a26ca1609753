import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ScreenProps } from '@/navigation/params';
import { copyText } from '@/platform/clipboard';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import ExpiryLine from './ExpiryLine';
import TabViewOnlineVoucher from './TabViewOnlineVoucher';

jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn(async () => true) }));

const { backend, store, signIn } = createCustomerStore();

const Vouchers = (props: ScreenProps<'TabViewOnlineVoucher'>) => (
  <NavigationContainer>
    <TabViewOnlineVoucher {...props} />
  </NavigationContainer>
);

test('vouchers that couldn’t be loaded can be requested again, and a promotion’s code copied', async () => {
  await backend.rule({ path: '/api/domvela/customer/vouchers', status: 503 });
  await signIn('rina@example.test');
  renderScreen(store, Vouchers);
  const retry = await screen.findByRole('button', { name: 'Coba Lagi' });
  await backend.clearRules();
  fireEvent.press(retry);
  await screen.findByText(/^Voucher stamp/);
  fireEvent.press(screen.getByRole('tab', { name: 'Voucher Promo' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Salin Kode HEMAT75' }));
  await screen.findByText('Kode Tersalin');
  expect(copyText).toHaveBeenCalledWith('HEMAT75');
});

test('how long a voucher is still valid follows the time', () => {
  jest.useFakeTimers();
  render(<ExpiryLine date={new Date(Date.now() + 20.5 * 60_000).toISOString()} />);
  screen.getByText(/30\smenit/);
  act(() => jest.advanceTimersByTime(60_000));
  screen.getByText(/20\smenit/);
});
