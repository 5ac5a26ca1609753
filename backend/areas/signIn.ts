import { randomUUID } from 'node:crypto';
import { PhoneOrEmail } from '@/basics/contact';
import type { SignedInCustomer, SignInAnswer, SocialSignIn } from '@/types/account';
import type { Id } from '@/types/readers';
import { type Answers, type Call, Refusal } from '../answer';
import { hashPassword, isPassword } from '../password';
import { closingReasons, newCustomer } from '../samples/customers';
import type { SampleState } from '../state';
import type { StoredCustomer } from '../stored';
import { confirmCode, sendCode } from './codes';
import { changePhone, customerOf, findCustomer, freeContact } from './customers';

const WRONG_CREDENTIALS = 'Email, nomor HP, atau kata sandi salah';
const SHORTEST_PASSWORD = 8;

const signedInCustomer = ({ profile, is_new }: StoredCustomer): SignedInCustomer => ({
  customer_id: profile.customer_id,
  email: profile.email,
  first_name: profile.first_name,
  last_name: profile.last_name,
  phone: profile.phone,
  gender: profile.gender ?? undefined,
  birth_date: profile.birth_date ?? undefined,
  is_paid_member: profile.is_paid_member,
  is_customer_new: is_new,
  is_phone_valid: profile.is_phone_valid,
});

function openSession(state: SampleState, customer: StoredCustomer): SignInAnswer {
  const access_token = randomUUID();
  state.sessions[access_token] = customer.profile.customer_id;
  return { access_token, customer: signedInCustomer(customer) };
}

/** Signs the customer out everywhere, except where `ownToken` is used. */
function endSessions(state: SampleState, customerId: Id, ownToken?: string) {
  for (const [token, id] of Object.entries(state.sessions))
    if (id === customerId && token !== ownToken) delete state.sessions[token];
}

const tokenIn = (headers: Headers) => headers.get('authorization')?.replace(/^Bearer /, '') ?? '';

function checkNewPassword(password: string | undefined, repeatedPassword = password): string {
  if (!password || password.length < SHORTEST_PASSWORD)
    throw new Refusal(`Password minimal ${SHORTEST_PASSWORD} karakter`);
  if (password !== repeatedPassword) throw new Refusal('Password harus sama');
  return password;
}

/** Whether a code has confirmed this phone number. That counts for one sign-in. */
function takeConfirmation(state: SampleState, phone: string): boolean {
  const isConfirmed = state.confirmedPhones.includes(phone);
  state.confirmedPhones = state.confirmedPhones.filter((confirmed) => confirmed !== phone);
  return isConfirmed;
}

function addCustomer(
  state: SampleState,
  account: SocialSignIn,
  overrides: Partial<StoredCustomer>,
): StoredCustomer {
  const email = freeContact(state, 'email', account.email);
  const phone = account.phone ? freeContact(state, 'phone', account.phone) : '';
  const { first_name = '', last_name = '' } = account;
  const id = Math.max(...Object.keys(state.customers).map(Number)) + 1;
  const customer = newCustomer(id, { first_name, last_name, email, phone }, overrides);
  customer.profile.is_phone_valid = takeConfirmation(state, phone);
  state.customers[id] = customer;
  return customer;
}

/** Deletes the account. Nobody can use its e-mail address and phone number again. */
export function closeAccount(call: Pick<Call, 'state' | 'customerId'>) {
  const { state } = call;
  const { customer_id, email, phone } = customerOf(call).profile;
  state.closedContacts.push(...[email, phone ?? ''].filter(Boolean));
  delete state.customers[customer_id];
  endSessions(state, customer_id);
  return undefined;
}

/** "ri***@example.test" */
const hideEmail = (email: string) => email.replace(/^(..?)[^@]*/, '$1***');

export const signInAnswers = {
  signIn: ({ values: [{ email, phone, password }], state }) => {
    const customer = findCustomer(state, email || phone);
    if (!customer || !isPassword(password, customer.password)) throw new Refusal(WRONG_CREDENTIALS);
    return openSession(state, customer);
  },

  // In the sample, the password "sample" proves that a social account belongs to the shopper.
  signInSocially: ({ values: [account], state }) => {
    const { provider = 'google', email = '', password } = account;
    if (password !== 'sample') throw new Refusal('Akun sosial tidak dapat diverifikasi');
    const knownCustomer = findCustomer(state, email);
    if (knownCustomer && !knownCustomer.social.includes(provider))
      throw new Refusal('Akun ini belum terhubung. Masuk dengan kata sandi Anda.');
    const { phone = '' } = PhoneOrEmail(account.phone);
    if (knownCustomer && takeConfirmation(state, phone))
      changePhone({ state, customerId: knownCustomer.profile.customer_id }, phone, true);
    const first_name = account.first_name || email.split('@')[0];
    return openSession(
      state,
      knownCustomer ?? addCustomer(state, { ...account, first_name }, { social: [provider] }),
    );
  },

  signInWithToken: ({ values: [{ token }], state }) => {
    const customer = state.customers[Number(state.acquisitions[token])];
    if (!customer) throw new Refusal('Tautan masuk sudah tidak berlaku');
    delete state.acquisitions[token];
    return openSession(state, customer);
  },

  signUp: ({ values: [account], state }) => {
    const { first_name, phone, password } = account;
    if (!first_name) throw new Refusal('Nama lengkap tidak boleh kosong');
    if (!phone) throw new Refusal('Nomor telepon tidak boleh kosong');
    const passwordHash = hashPassword(checkNewPassword(password));
    const customer = addCustomer(state, account, { password: passwordHash });
    return { ...openSession(state, customer), messages: 'Akun Anda berhasil dibuat' };
  },

  signOut: ({ state, headers }) => {
    delete state.sessions[tokenIn(headers)];
    return null;
  },

  forgotPassword: ({ values: [{ email }], state }) => {
    const customer = findCustomer(state, email);
    if (!customer) throw new Refusal('Email atau nomor HP tidak terdaftar');
    sendCode(state, customer.profile.email, 'password');
    return { email: customer.profile.email, sent_to: hideEmail(customer.profile.email) };
  },

  resetPassword: ({ values: [reset], state }) => {
    const customer = findCustomer(state, reset.email);
    if (!customer) throw new Refusal('Kode OTP salah');
    const password = checkNewPassword(reset.newPassword, reset.confirmPassword);
    confirmCode(state, customer.profile.email, 'password', reset.otp);
    customer.password = hashPassword(password);
    endSessions(state, customer.profile.customer_id);
    return null;
  },

  changePassword: (call) => {
    const [change] = call.values;
    const customer = customerOf(call);
    if (!isPassword(change.oldPassword, customer.password))
      throw new Refusal('Password lama salah');
    customer.password = hashPassword(checkNewPassword(change.newPassword, change.confirmPassword));
    endSessions(call.state, customer.profile.customer_id, tokenIn(call.headers));
    return null;
  },

  registerDevice: ({ values: [{ device_token }] }) => ({ device_token: device_token || 'dt-1' }),

  getClosingReasons: () => closingReasons,

  // An account with an order in progress can't be closed.
  getClosingCheck: ({ state, customerId }) => ({
    is_can_inactive_account: !Object.values(state.orders).some(
      ({ customer_id, status }) => customer_id === customerId && status === 'processing',
    ),
  }),
} satisfies Answers;
