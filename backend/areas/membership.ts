import { type Answers, Refusal } from '../answer';
import { memberOf } from '../samples/customers';
import { memberships } from '../samples/memberships';
import type { SampleState } from '../state';
import type { StoredCustomer } from '../stored';
import { confirmCode } from './codes';
import { customerOf } from './customers';
import { cardWithPasskey } from './memberCards';
import { changeProfile } from './profile';

/** A member card with this e-mail address that isn't connected with an account yet. */
const waitingCard = (state: SampleState, email: string) =>
  Object.entries(state.memberCards).find(
    ([, card]) => card.customer_id === null && card.email === email.toLowerCase(),
  );

/** Gives a customer who has bought a membership a new card, in place of a temporary one. */
export function joinMembership(state: SampleState, customer: StoredCustomer, sku: string) {
  const membership = memberships[sku];
  if (!membership) return;
  const { company } = membership;
  const { customer_id, group } = customer.profile;
  const card = `${company === 'NWK' ? 'NDR' : 'ORE'}${String(customer_id).padStart(7, '0')}`;
  state.memberCards[card] = { company, passkey: '654321', customer_id };
  if (company === 'NWK') customer.profile = memberOf(customer.profile, card);
  else customer.profile.group = { ...group, [company]: card };
}

export const membershipAnswers = {
  getMemberStatus: (call) => {
    const [card_id] = waitingCard(call.state, customerOf(call).profile.email) ?? [];
    // A customer without a card gets a temporary number, to buy a membership at a store's till.
    const check_result = card_id
      ? { card_id, status: 1 as const }
      : { card_id: `TDM${String(call.customerId).padStart(7, '0')}`, status: 0 as const };
    return { check_result, new_member: [] };
  },

  connectMember: (call) => {
    const customer = customerOf(call);
    if (customer.profile.is_paid_member) throw new Refusal('User is already a paid member');
    const [id, card] = waitingCard(call.state, customer.profile.email) ?? [];
    if (!id || !card) throw new Refusal('Nomor member tidak ditemukan');
    card.customer_id = call.customerId;
    customer.profile = memberOf(customer.profile, id);
    return null;
  },

  linkMemberCard: (call) => {
    const [{ membership, user }] = call.values;
    const customer = customerOf(call);
    const { company_id, member_id, member_pass } = membership;
    const card = cardWithPasskey(call, member_id, member_pass);
    if (card.company !== company_id) throw new Refusal('Nomor member tidak ditemukan');
    card.customer_id = call.customerId;
    changeProfile(customer, user);
    customer.profile.group = { ...customer.profile.group, [card.company]: member_id };
    if (card.company === 'NWK') customer.profile = memberOf(customer.profile, member_id);
    return customer.profile.group ?? {};
  },

  signInMember: (call) => {
    const [login] = call.values;
    const { group } = customerOf(call).profile;
    if ('upgrade' in login) return { group };
    cardWithPasskey(call, login.card_id, login.passkey);
    return { card_id: login.card_id };
  },

  checkMemberPhone: (call) => {
    const [{ phone, company_id }] = call.values;
    const { profile } = customerOf(call);
    if (phone !== profile.phone) throw new Refusal('HP tidak ditemukan');
    if (company_id === 'ZBT' && profile.group?.ZBT) throw new Refusal('Anda sudah menjadi member');
    return null;
  },

  registerOrv: (call) => {
    const [{ phone, otp }] = call.values;
    const customer = customerOf(call);
    confirmCode(call.state, phone, 'orv', otp);
    const id = `TOM${String(call.customerId).padStart(7, '0')}`;
    call.state.memberCards[id] = {
      company: 'ZBT',
      passkey: '654321',
      customer_id: call.customerId,
    };
    customer.profile.group = { ...customer.profile.group, ZBT: id };
    return { groups: customer.profile.group };
  },
} satisfies Answers;
