import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import AppNavigation from '@/main/AppNavigation';
import {
  AskToSignIn,
  GoBack,
  Navigate,
  navigationRef,
  Replace,
} from '@/navigation/NavigationService';
import AuthActions from '@/store/auth';
import { combined } from '@/store/records';

jest.useFakeTimers();

// Of the screens around this one only the names count.
jest.mock('@/main/routes', () => {
  const { routes } = jest.requireActual('@/main/routes');
  const { default: IndexProfile } = jest.requireActual('./ProfileTabScreen');
  const Screen = () => null;
  const names = Object.keys(routes).map((name) => [name, { screen: Screen }]);
  const { Homepage } = routes;
  return {
    routes: { ...Object.fromEntries(names), Homepage, IndexProfile: { screen: IndexProfile } },
  };
});

jest.mock('@/main/tabs/tabs', () => {
  const { tabs } = jest.requireActual('@/main/tabs/tabs');
  const { default: profile } = jest.requireActual('./ProfileTabScreen');
  const Other = () => null;
  const screenOf = (name: string) => (name === 'Profile' ? profile : Other);
  return { tabs: tabs.map((tab: { name: string }) => ({ ...tab, screen: screenOf(tab.name) })) };
});

const customer = {
  customer_id: 1001,
  email: 'rina@example.test',
  first_name: 'Rina',
  is_paid_member: false,
  is_customer_new: false,
};

async function start() {
  const store = legacy_createStore(combined);
  render(
    <Provider store={store}>
      <AppNavigation navigationInstrumentation={{ registerNavigationContainer: jest.fn() }} />
    </Provider>,
  );
  await screen.findByRole('tab', { name: 'Profile', includeHiddenElements: true });
  await act(async () => jest.advanceTimersByTime(1));
  return store;
}

const top = () => navigationRef.getCurrentRoute()?.name;

const keys = () => (navigationRef.getRootState()?.routes ?? []).map(({ key }) => key);

test('a sign-in on top of another screen returns to it, once', async () => {
  const store = await start();
  act(() => Navigate('ProductDetailPageStore'));
  act(() => Navigate('StoreNewRetailValidation'));
  act(() => Replace('Homepage', { screen: 'Profile', params: { justLogin: true } }));
  await screen.findByText('Masuk untuk melanjutkan belanja di toko.');
  expect(top()).toBe('Profile');
  await act(async () => {
    store.dispatch(AuthActions.authSuccess(customer));
  });
  expect(top()).toBe('ProductDetailPageStore');
  await act(async () => Navigate('Profile'));
  expect(top()).toBe('Profile');
});

test.each([
  ['the same customer', 1001, 'AddEditAddressPage', 'AddEditAddressPage', true],
  ['another customer', 1002, 'AddEditAddressPage', 'Home', false],
  ['another customer', 1002, 'CartPage', 'CartPage', false],
  ['a guest', null, 'AddEditAddressPage', 'Home', false],
] as const)(
  'the way back from a renewed sign-in: %s, %s, over %s',
  async (_who, customer_id, page, expected, isSame) => {
    const store = await start();
    const signIn = (id: number) =>
      act(async () => {
        store.dispatch(AuthActions.authSuccess({ ...customer, customer_id: id }));
      });
    await signIn(1001);
    await act(async () => Navigate(page));
    const [, filledIn] = keys();
    await act(async () => {
      store.dispatch(AuthActions.authLogoutSuccess());
    });
    await act(async () => AskToSignIn());
    expect(top()).toBe('IndexProfile');
    if (customer_id) await signIn(customer_id);
    else await act(async () => GoBack());
    expect(top()).toBe(expected);
    expect(keys().includes(filledIn ?? '')).toBe(isSame);
  },
);
