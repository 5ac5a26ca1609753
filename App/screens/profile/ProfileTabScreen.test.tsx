import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import ReLoginModal from '@/components/account/ReLoginModal';
import { keepTutorialSeen } from '@/components/coachMarks/tutorials';
import { checkSession, SESSION_EXPIRED } from '@/http/expiredSession';
import AppNavigation from '@/main/AppNavigation';
import {
  AskToSignIn,
  GoBack,
  Navigate,
  navigationRef,
  Replace,
} from '@/navigation/NavigationService';
import AuthActions from '@/store/auth';
import { storeReducer } from '@/store/records';
import RegisterActions from '@/store/register';
import UserActions from '@/store/user';

jest.useFakeTimers();
jest.mock('@/platform/bringIntoSight');

// Only the profile, the home page and a form are rendered: all other routes get an empty screen.
jest.mock('@/main/routes', () => {
  const { routes } = jest.requireActual('@/main/routes');
  const { default: IndexProfile } = jest.requireActual('./ProfileTabScreen');
  const { usePersistedState } = jest.requireActual('@/kit/page/persistedState');
  const { default: TextField } = jest.requireActual('@/kit/controls/TextField');
  const Screen = () => null;
  const Form = () => {
    const [value, setValue] = usePersistedState('address', () => '');
    return <TextField label="Alamat" value={value} onChangeText={setValue} />;
  };
  const names = Object.keys(routes).map((name) => [name, { screen: Screen }]);
  const { Homepage } = routes;
  return {
    routes: {
      ...Object.fromEntries(names),
      Homepage,
      IndexProfile: { screen: IndexProfile },
      AddEditAddressPage: { screen: Form },
    },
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
  const store = legacy_createStore(storeReducer);
  render(
    <Provider store={store}>
      <AppNavigation navigationInstrumentation={{ registerNavigationContainer: jest.fn() }} />
      <ReLoginModal />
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

const signIn = (store: Awaited<ReturnType<typeof start>>, customer_id = 1001) =>
  act(async () => {
    store.dispatch(AuthActions.authSuccess({ ...customer, customer_id }));
  });

test('a sign-in for a wish leads to its product only once: the way back ends at the profile', async () => {
  const store = await start();
  await act(async () => Navigate('Profile', { fromPDP: { name: 'Sofa', url_key: 'sofa' } }));
  await signIn(store);
  expect(top()).toBe('ProductDetailPage');
  await act(async () => GoBack());
  expect(top()).toBe('Profile');
});

/** The customer's session expires while a form is open on top of the cart. */
async function expire(store: Awaited<ReturnType<typeof start>>) {
  await signIn(store);
  await act(async () => Navigate('CartPage'));
  await act(async () => Navigate('AddEditAddressPage'));
  fireEvent.changeText(screen.getByLabelText('Alamat'), 'Jl. Mawar 5');
  const data = { message: SESSION_EXPIRED };
  await act(() => checkSession({ ok: false, problem: null, status: 401, headers: {}, data }));
  fireEvent.press(await screen.findByText('Re-Login Now'));
  await act(async () => {
    store.dispatch(AuthActions.authLogoutSuccess());
  });
  expect(top()).toBe('IndexProfile');
}

test.each([
  ['the same customer finds a form as it was', 1001, 'AddEditAddressPage', 'Jl. Mawar 5'],
  ['another customer finds the page below it', 1002, 'CartPage', null],
  ['a guest finds the page below it, too', null, 'CartPage', null],
] as const)('after an expired sign-in %s', async (_, customer_id, expected, text) => {
  const store = await start();
  await expire(store);
  const [, cart] = keys();
  if (customer_id) await signIn(store, customer_id);
  else await act(async () => GoBack());
  // The pages open one after the other.
  await waitFor(() => expect(top()).toBe(expected));
  expect(keys()[1]).toBe(cart);
  expect(screen.queryByLabelText('Alamat')?.props.value ?? null).toBe(text);
});

test.each([
  ['', []],
  [', also if an earlier sign-in page is still open', ['IndexProfile', 'HelpCenterPage']],
] as const)(
  'leaving the sign-in gives up the form: a later sign-in stays on the page that asked for it%s',
  async (_, pages) => {
    const store = await start();
    for (const page of pages) await act(async () => Navigate(page));
    await expire(store);
    await act(async () => GoBack());
    await act(async () => AskToSignIn());
    await signIn(store);
    expect(top()).toBe('CartPage');
    await act(async () => GoBack());
    expect(top()).toBe(pages.at(-1) ?? 'Home');
  },
);

test('a profile that couldn’t be loaded can be retried, though the points are still loading', async () => {
  const store = await start();
  await signIn(store);
  await act(async () => Navigate('Profile'));
  await act(async () => {
    store.dispatch(UserActions.userRequestFailure('Layanan kami sedang sibuk', true));
    store.dispatch(UserActions.userMemberRequest());
  });
  await act(async () => jest.advanceTimersByTime(1000));
  expect(screen.getByText('Coba Lagi')).toBeTruthy();
  act(() => void store.dispatch(UserActions.userRequest()));
  await act(async () => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Coba Lagi')).toBeNull();
});

test('a missing phone number is asked for, but not if it was added while the profile was out of sight', async () => {
  await keepTutorialSeen('profile');
  const store = await start();
  await signIn(store);
  const load = () =>
    act(async () => {
      const phone = { phone: '', is_phone_valid: false };
      store.dispatch(UserActions.userRequest());
      store.dispatch(
        UserActions.userSuccess({ ...customer, ...phone, is_allow_upgrade_member: false }),
      );
    });
  const question = () => screen.queryByText('Nomor Ponsel Anda Belum Terdaftar');
  await act(async () => Navigate('Profile'));
  await act(async () => Navigate('Home'));
  await load();
  act(() => void store.dispatch(UserActions.userPatchPhoneSuccess('081200000003')));
  await act(async () => Navigate('Profile'));
  await act(async () => jest.advanceTimersByTime(1000));
  expect(question()).toBeNull();
  await load();
  await act(async () => jest.advanceTimersByTime(1000));
  expect(question()).not.toBeNull();
});

test('a sign-up that fails after the shopper has left the code’s page says so in the form', async () => {
  const store = await start();
  await act(async () => Navigate('Profile'));
  fireEvent.press(await screen.findByText('Daftar sekarang'));
  act(() => void store.dispatch(RegisterActions.registerFailure('Email sudah terdaftar')));
  expect(screen.getByText('Email sudah terdaftar')).toBeTruthy();
  fireEvent.press(screen.getByText('Masuk di sini'));
  fireEvent.press(await screen.findByText('Daftar sekarang'));
  expect(screen.queryByText('Email sudah terdaftar')).toBeNull();
});
