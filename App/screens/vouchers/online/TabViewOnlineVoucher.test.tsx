import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ScreenProps } from '@/navigation/params';
import { createCustomerStore } from '../../../../scripts/test/customerStore';
import { renderScreen } from '../../../../scripts/test/renderScreen';
import TabViewOnlineVoucher from './TabViewOnlineVoucher';

const { backend, store, signIn } = createCustomerStore();

const Vouchers = (props: ScreenProps<'TabViewOnlineVoucher'>) => (
  <NavigationContainer>
    <TabViewOnlineVoucher {...props} />
  </NavigationContainer>
);

test('vouchers that couldn’t be loaded can be requested again', async () => {
  await backend.rule({ path: '/api/domvela/customer/vouchers', status: 503 });
  await signIn('rina@example.test');
  renderScreen(store, Vouchers);
  const retry = await screen.findByRole('button', { name: 'Coba Lagi' });
  await backend.clearRules();
  fireEvent.press(retry);
  await screen.findByText(/^Voucher stamp/);
});
