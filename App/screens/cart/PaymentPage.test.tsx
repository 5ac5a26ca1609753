import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import AppConfig from '@/config/AppConfig';
import { GoBack, isReadyRef, Navigate, navigationRef } from '@/navigation/NavigationService';
import type { PaymentParams } from '@/navigation/params';
import type { WebViewProps } from '@/platform/webViewProps';
import { paymentCart } from '@/shop/paymentCart';
import AuthActions from '@/store/auth';
import OrderActions from '@/store/order';
import { storeReducer } from '@/store/records';
import type { SignedInCustomer } from '@/types/account';
import type { OnlineOrder } from '@/types/order';
import PaymentPage from './PaymentPage';

const mockShown: { page?: WebViewProps } = {};
jest.mock('@/platform/WebView', () => (props: WebViewProps) => {
  mockShown.page = props;
  return null;
});

const Stack = createStackNavigator();
const Nothing = () => null;

const openPages = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

const GUEST = 'tamu@example.test';
const store = legacy_createStore(storeReducer);
store.dispatch(OrderActions.orderSuccess({ customer: { email: GUEST } } as OnlineOrder));

async function openPayment(params: PaymentParams) {
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          {['CartPage', 'PaymentPage', 'ProductDetailPage', 'OrderStatusDetail'].map((name) => (
            <Stack.Screen
              key={name}
              name={name}
              component={name === 'PaymentPage' ? (PaymentPage as ComponentType) : Nothing}
            />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  isReadyRef.current = true;
  await act(async () => Navigate('PaymentPage', params));
}

const endAt = (end: string) =>
  act(async () =>
    mockShown.page?.onNavigation?.({ url: `${AppConfig.paymentURL}/${end}`, canGoBack: false }),
  );

test.each([
  ['finish?order_id=UVR1', ['CartPage', 'OrderStatusDetail']],
  ['left', ['CartPage']],
])(
  'a payment that ends below another page (%s) closes only once it is in front',
  async (end, expected) => {
    await openPayment({ payment_cart_id: '1' });
    await act(async () => Navigate('ProductDetailPage'));
    await endAt(end);
    expect(openPages()).toEqual(['CartPage', 'PaymentPage', 'ProductDetailPage']);
    await act(async () => GoBack());
    await waitFor(() => expect(openPages()).toEqual(expected));
  },
);

test.each<[string, PaymentParams]>([
  ['by another method', { payment_cart_id: '2', changePayment: true }],
  [
    'in instalments',
    { redirectUrl: 'https://bayar.example', orderKredivo: { order_no: 'UVR1' } as OnlineOrder },
  ],
])(
  'a guest who has paid an order %s sees it; the cart keeps its begun payment',
  async (_, params) => {
    await paymentCart.keeper()('PAY1');
    await openPayment(params);
    await endAt('finish?order_id=UVR1');
    const orderData = { order_id: 'UVR1', email: GUEST };
    expect(navigationRef.getCurrentRoute()?.params).toEqual({ orderData });
    expect(await paymentCart.id()).toBe('PAY1');
  },
);

test('a payment that was begun for the cart ends also if it is completed on the order’s page', async () => {
  await paymentCart.keeper()('PAY1');
  await openPayment({ payment_cart_id: 'PAY1', changePayment: true });
  await endAt('finish?order_id=UVR1');
  await waitFor(async () => expect(await paymentCart.id()).toBeNull());
});

test('a customer who has paid an order of another e-mail address sees it', async () => {
  const customer = { customer_id: 1002, email: 'budi@example.test' } as SignedInCustomer;
  store.dispatch(AuthActions.authSuccess(customer));
  await openPayment({ cart_id: '3' });
  await endAt('finish?order_id=UVR1');
  const orderData = { order_id: 'UVR1', email: GUEST };
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ orderData });
});
