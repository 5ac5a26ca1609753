import { get, post } from '@/http/define';
import {
  type CardRemoval,
  CardVerification,
  type CardVerificationRequest,
  SavedCard,
} from '@/types/creditCard';
import { type Id, list, nothing } from '@/types/readers';
import { signedIn } from './options';

export const savedCards = {
  getSavedCards: get(() => list(SavedCard))<[customerId: Id]>('/customer/card?customer_id', {
    ...signedIn,
    shows: ['cards'],
  }),
  /** Begins what the bank's page ends: only then is a card saved. */
  verifyCard: post(() => CardVerification)<[card: CardVerificationRequest]>(
    '/customer/card/verify',
    { ...signedIn, changedIfRefused: ['cards'] },
  ),
  deleteCard: post(() => nothing)<[card: CardRemoval]>('/customer/card/delete', {
    ...signedIn,
    changes: ['cards'],
  }),
};
