import type { ProfileWithMemberCards } from '@/types/customer';
import { type Call, Refusal } from '../answer';
import type { StoredCustomer } from '../stored';

type Holder = Pick<Call, 'state' | 'customerId'>;

/** The card with this number. Refuses a card of another customer. */
function freeCard({ state, customerId }: Holder, id: string) {
  const card = state.memberCards[id];
  if (!card) throw new Refusal('Nomor member tidak ditemukan');
  if (card.customer_id !== null && card.customer_id !== customerId)
    throw new Refusal('Maaf, ID membership yang anda masukkan sudah digunakan user lain.');
  return card;
}

export function cardWithPasskey(holder: Holder, id: string, passkey: string) {
  if (holder.state.memberCards[id]?.passkey !== passkey)
    throw new Refusal('Nomor member atau passkey salah');
  return freeCard(holder, id);
}

/** Changes the card of the toy brand, the only one that `updateProfile` may change. */
export function changeToyCard(
  holder: Holder,
  { profile }: StoredCustomer,
  { group }: ProfileWithMemberCards,
) {
  const { ZBT, NWK, FMQ } = { ...profile.group, ...group };
  if ((ZBT || '') !== (profile.group?.ZBT || '') || (NWK || '') !== (profile.group?.NWK || ''))
    throw new Refusal('Masukkan passkey untuk menghubungkan kartu ini');
  if (FMQ) freeCard(holder, FMQ).customer_id = holder.customerId;
  profile.group = { ...profile.group, FMQ };
}
