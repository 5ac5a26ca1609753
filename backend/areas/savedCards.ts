import { randomUUID } from 'node:crypto';
import type { CardVerificationRequest } from '@/types/creditCard';
import { type Answers, Refusal } from '../answer';
import type { PendingCard, StoredCustomer } from '../stored';
import { customerOf } from './customers';

const MAX_CARDS = 4;

const brandOf = (number: string) =>
  number.startsWith('4') ? 'VISA' : number.startsWith('35') ? 'JCB' : 'MASTERCARD';

/** Compares only the first six and the last four digits, as the app may not know the others. */
const sameCard = (one: string, other: string) =>
  one.slice(0, 6) === other.slice(0, 6) && one.slice(-4) === other.slice(-4);

const otherCards = ({ cards }: StoredCustomer, { saved, prev_card = '' }: PendingCard) =>
  cards.filter(
    ({ cc_number }) => !sameCard(cc_number, saved.cc_number) && !sameCard(cc_number, prev_card),
  );

function checkCard(
  { card_number, card_exp_month, card_exp_year, card_cvv }: CardVerificationRequest,
  now: Date,
) {
  const expiry = new Date(Date.UTC(2000 + Number(card_exp_year), Number(card_exp_month)));
  if (!/^\d{15,16}$/.test(card_number) || !/^\d{3,4}$/.test(card_cvv))
    throw new Refusal('Nomor kartu tidak valid');
  if (!(expiry > now)) throw new Refusal('Masa berlaku kartu sudah habis');
}

/** Saves a confirmed card, and removes the one that it replaces. */
export function saveCard(customer: StoredCustomer, card: PendingCard) {
  customer.cards = [...otherCards(customer, card), card.saved];
}

export const savedCardAnswers = {
  getSavedCards: (call) => customerOf(call).cards,

  verifyCard: (call) => {
    const [card] = call.values;
    const customer = customerOf(call);
    checkCard(card, call.now);
    const pendingCard = {
      prev_card: card.prev_card,
      saved: {
        cc_number: `${card.card_number.slice(0, 8)}-${card.card_number.slice(-4)}`,
        cc_name: card.cc_name,
        cc_brand: brandOf(card.card_number),
        customer_id: customer.profile.customer_id,
      },
    };
    if (otherCards(customer, pendingCard).length >= MAX_CARDS)
      throw new Refusal('Kartu Debit/Kredit Penuh');
    const id = randomUUID();
    call.state.pendingCards[id] = pendingCard;
    const protocol = call.headers.get('x-forwarded-proto') ?? 'http';
    return {
      redirect_url: `${protocol}://${call.headers.get('host') ?? 'localhost'}/card-verification/${id}`,
    };
  },

  deleteCard: (call) => {
    const [{ masked_card }] = call.values;
    const customer = customerOf(call);
    const remainingCards = customer.cards.filter(
      ({ cc_number }) => !sameCard(cc_number, masked_card),
    );
    if (remainingCards.length === customer.cards.length) throw new Refusal('Kartu tidak ditemukan');
    customer.cards = remainingCards;
    return null;
  },
} satisfies Answers;
