import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import AppConfig from '@/config/AppConfig';
import { storeReducer } from '@/store/records';
import type { Callback } from '@/store/storeRecord';
import UserActions from '@/store/user';
import type { UserProfile } from '@/types/customer';
import { tap } from '../../../../../scripts/test/tap';
import OwnProfile from './OwnProfile';

jest.mock('@/kit/motion/nativeDriver', () => ({ movesNatively: false }));

jest.useFakeTimers();

const rina = { customer_id: 1001, first_name: 'Rina', ktp: '', sex: 0 } as UserProfile;

function open(user: UserProfile) {
  const store = legacy_createStore(storeReducer);
  store.dispatch(UserActions.userSuccess(user));
  jest.spyOn(store, 'dispatch');
  render(
    <Provider store={store}>
      <NavigationContainer>
        <OwnProfile />
      </NavigationContainer>
    </Provider>,
  );
  return store;
}

test('reloading the profile keeps what the shopper is typing', async () => {
  const store = open(rina);
  fireEvent.press(await screen.findByRole('button', { name: 'Ubah No KTP' }));
  fireEvent.changeText(screen.getByLabelText('No KTP'), '3173');
  await act(async () => {
    store.dispatch(UserActions.userSuccess({ ...rina, sex: 1 }));
  });
  expect(screen.getByLabelText('No KTP').props.value).toBe('3173');
  expect(screen.getByRole('radio', { name: 'Pria' })).toBeChecked();
});

test('a saved value no longer counts as typed: the form shows the profile as it is loaded', async () => {
  const store = open(rina);
  const load = (sex: number) =>
    act(async () => {
      store.dispatch(UserActions.userSuccess({ ...rina, sex }));
    });
  fireEvent.press(await screen.findByRole('radio', { name: 'Pria' }));
  await load(1);
  await load(0);
  expect(screen.getByRole('radio', { name: 'Wanita' })).toBeChecked();
});

test('the KTP number can be corrected until it is saved, but not while it is sent', async () => {
  const store = open(rina);
  const save = async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Simpan' }));
    await act(() => jest.advanceTimersByTimeAsync(1000));
    fireEvent.press(screen.getByRole('button', { name: 'Ya' }));
    await act(() => jest.advanceTimersByTimeAsync(1000));
    const saves = jest.mocked(store.dispatch).mock.calls.map(([action]) => action);
    const { callback } = saves.findLast(({ type }) => type === 'USER_UPDATE') as {
      callback?: Callback;
    };
    return (failure: string | null) =>
      act(() => {
        store.dispatch(UserActions.userUpdateSuccess());
        callback?.(failure, null);
      });
  };
  const type = (ktp: string) => fireEvent.changeText(screen.getByLabelText('No KTP'), ktp);
  const isOpen = () => !screen.queryByRole('button', { name: 'Ubah No KTP' });

  fireEvent.press(await screen.findByRole('button', { name: 'Ubah No KTP' }));
  type('3173014505900001');
  (await save())('Terjadi kesalahan koneksi');
  expect(isOpen()).toBe(true);
  type('3173014505900002');
  const end = await save();
  expect(screen.queryByDisplayValue('3173014505900002')).toBeNull();
  end(null);
  expect(isOpen()).toBe(false);
});

test('a member can verify one contact, and change the other once it is verified', async () => {
  const member_detail = { is_email_verified: 0, is_phone_verified: 1 };
  open({ ...rina, is_paid_member: true, member_detail });
  await screen.findByRole('button', { name: 'Verifikasi Email' });
  screen.getByRole('button', { name: 'Ubah No Handphone' });
});

test('after a failed choice between two contacts, the page asks again only once it is pulled down', async () => {
  const member_detail = { member_email: 'lama@example.test' };
  const user = { ...rina, email: 'rina@example.test', is_paid_member: true, member_detail };
  const store = open(user);
  const pass = () => act(() => jest.advanceTimersByTimeAsync(1000));
  const loadAgain = () => {
    act(() => void store.dispatch(UserActions.userSuccess({ ...user })));
    return pass();
  };
  const question = () => screen.queryByRole('button', { name: 'lama@example.test' });

  await pass();
  fireEvent.press(screen.getByRole('button', { name: 'lama@example.test' }));
  await pass();
  const request = jest.mocked(store.dispatch).mock.lastCall?.[0] as { callback?: Callback };
  act(() => request.callback?.('Terjadi kesalahan koneksi', null));
  await loadAgain();
  expect(question()).toBeNull();

  act(() => void screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await loadAgain();
  expect(question()).not.toBeNull();
});

test('a double tap on one of two phone numbers doesn’t choose an e-mail address, too', async () => {
  jest.replaceProperty(AppConfig, 'syncMemberOtpWord', 'sync');
  const member_detail = { member_phone: '081200000002', member_email: 'lama@example.test' };
  const contacts = { phone: '081200000001', email: 'rina@example.test' };
  const user = { ...rina, ...contacts, is_paid_member: true, member_detail };
  const store = open(user);
  const pass = () => act(() => jest.advanceTimersByTimeAsync(1000));
  const choose = async (name: string) => {
    tap(screen.getByRole('button', { name }));
    await act(async () => {});
    return jest.mocked(store.dispatch).mock.lastCall?.[0] as { type: string; callback?: Callback };
  };
  await pass();
  const { callback } = await choose('081200000002');
  act(() => {
    store.dispatch(UserActions.userSuccess({ ...user, phone: '081200000002' }));
    callback?.(null, null);
  });
  expect((await choose('lama@example.test')).type).toBe('USER_SUCCESS');
  await pass();
  expect((await choose('lama@example.test')).type).toBe('OTP_VERIFY_CHANGE_EMAIL_REQUEST');
});
