import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import AppNavigation from '@/navigation/AppNavigation';
import { Navigate, navigationRef, Replace } from '@/navigation/NavigationService';
import AuthActions from '@/store/auth';
import { combined } from '@/store/records';

jest.useFakeTimers();

// Of the screens around this one only the names count.
jest.mock('@/navigation/routes', () => {
  const { routes } = jest.requireActual('@/navigation/routes');
  const Screen = () => null;
  const names = Object.keys(routes).map((name) => [name, { screen: Screen }]);
  return { routes: { ...Object.fromEntries(names), Homepage: routes.Homepage } };
});

jest.mock('@/navigation/tabs/tabs', () => {
  const { tabs } = jest.requireActual('@/navigation/tabs/tabs');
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

test('a sign-in on top of another screen returns to it, once', async () => {
  const store = legacy_createStore(combined);
  render(
    <Provider store={store}>
      <AppNavigation navigationInstrumentation={{ registerNavigationContainer: jest.fn() }} />
    </Provider>,
  );
  await screen.findByRole('tab', { name: 'Profile', includeHiddenElements: true });
  const top = () => navigationRef.getCurrentRoute()?.name;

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
