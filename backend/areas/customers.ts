import { PhoneOrEmail } from '@/basics/contact';
import type { CustomerAddress } from '@/types/address';
import type { Id } from '@/types/readers';
import { type Call, Refusal } from '../answer';
import type { SampleState } from '../state';
import type { StoredCustomer } from '../stored';

type WithCustomer = Pick<Call, 'state' | 'customerId'>;

export const NO_CUSTOMER = 'Pelanggan tidak ditemukan';

/** The signed-in customer. */
export function customerOf({ state, customerId }: WithCustomer): StoredCustomer {
  const customer = state.customers[Number(customerId)];
  if (!customer) throw new Refusal(NO_CUSTOMER);
  return customer;
}

/** The customer with this e-mail address or phone number, in any spelling. */
export function findCustomer(state: SampleState, contact?: string): StoredCustomer | undefined {
  const { email, phone } = PhoneOrEmail(contact);
  return Object.values(state.customers).find(
    ({ profile }) =>
      (email && profile.email.toLowerCase() === email) || (phone && profile.phone === phone),
  );
}

const NAMES = { phone: 'Nomor HP', email: 'Email' };

/**
 * The phone number or e-mail address in its stored form. Refuses one that another account has, or a
 * closed account had.
 */
export function freeContact(
  state: SampleState,
  kind: 'phone' | 'email',
  text?: string,
  customerId?: Id | null,
): string {
  const contact = PhoneOrEmail(text)[kind];
  if (!contact) throw new Refusal(`${NAMES[kind]} tidak valid`);
  const owner = findCustomer(state, contact);
  const isTaken = owner && owner.profile.customer_id !== customerId;
  if (isTaken || state.closedContacts.includes(contact))
    throw new Refusal(`${NAMES[kind]} sudah terdaftar`);
  return contact;
}

export function changePhone(call: WithCustomer, number?: string, isConfirmed = false) {
  const { profile } = customerOf(call);
  const phone = freeContact(call.state, 'phone', number, call.customerId);
  Object.assign(profile, { phone, is_phone_valid: isConfirmed });
  if (profile.member_detail)
    Object.assign(profile.member_detail, {
      member_phone: phone,
      is_phone_verified: Number(isConfirmed),
    });
  return undefined;
}

export const isPaidMember = (state: SampleState, customerId: Id | null): boolean =>
  Boolean(state.customers[Number(customerId)]?.profile.is_paid_member);

export const nameOf = (state: SampleState, customerId: Id | null): string =>
  state.customers[Number(customerId)]?.profile.first_name ?? 'Pelanggan';

export const addressesOf = (state: SampleState, customerId: Id | null): CustomerAddress[] =>
  state.customers[Number(customerId)]?.addresses ?? [];
