import AuthActions from '@/store/auth';
import UserActions from '@/store/user';
import type { AddressToSave } from '@/types/address';
import type { ProfileForm } from '@/types/customer';
import { createTestStore } from './appStore';

/** The password of every sample account. */
export const password = 'rumahku123';
/** The one-time code that the sample back end accepts. */
export const otp = '123456';

/** The profile's form, filled in. */
export const profileForm = (full_name: string): ProfileForm => ({
  full_name,
  birth_date: '1990-05-17',
  ktp: '',
  marital_status: 1,
  sex: 0,
  city: '',
  address: '',
  birth_place: '',
});

/** The form of a new address, filled in. */
export const addressForm = (customer_id: number, address_name: string): AddressToSave => ({
  customer_id,
  address_name,
  first_name: 'Budi',
  phone: '081200000002',
  full_address: 'Jl. Melati 4',
  post_code: '10110',
  province: { province_id: '490' },
  city: { city_id: '573' },
  kecamatan: { kecamatan_id: '7004' },
  geolocation: '',
  geolocation_address: '',
  token: '',
});

/** The app's store for tests of customers; each test begins with nobody signed in. */
export function createCustomerStore() {
  const app = createTestStore();
  const { backend, store, ask, until } = app;

  const signOut = () => ask(AuthActions.authLogout(), ({ auth }) => !auth.fetching && !auth.user);

  const signIn = async (email: string) => {
    await ask(AuthActions.authRequest({ email, password }), ({ auth }) => auth.user);
    return until(({ user }) => !user.fetching && !user.fetchingWishlist && user.user);
  };

  const profile = () => ask(UserActions.userRequest(), ({ user }) => !user.fetching && user.user);

  beforeEach(async () => {
    await signOut();
    store.dispatch(AuthActions.authInit());
    await backend.reset();
  });

  return { ...app, signIn, signOut, profile };
}
