import { NavigationContext } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import Front from '@/kit/page/Front';
import { createCustomerStore } from '../../../scripts/test/customerStore';
import { turnApp } from '../../../scripts/test/turnApp';
import PointVoucherCard from './PointVoucherCard';

const { backend, store, signIn, until } = createCustomerStore();
const MAYA = 1006;

test('a customer who becomes a member at a till sees the points when they return to the app', async () => {
  await signIn('maya@example.test');
  render(
    <Provider store={store}>
      <NavigationContext value={{ navigate: jest.fn() } as never}>
        <Front isInFront>
          <PointVoucherCard />
        </Front>
      </NavigationContext>
    </Provider>,
  );
  await turnApp('background');
  await backend.patch({ customers: { [MAYA]: { profile: { is_paid_member: true } } } });
  const { now } = Date;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
  await turnApp('active');
  await until(({ user }) => user.member.point !== undefined);
});
