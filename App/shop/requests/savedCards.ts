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
    providesTags: ['cards'],
  }),
  /** Gives the page on which the bank verifies the card, which is saved only after that. */
  verifyCard: post(() => CardVerification)<[card: CardVerificationRequest]>(
    '/customer/card/verify',
    { ...signedIn, invalidatesIfRefused: ['cards'] },
  ),
  deleteCard: post(() => nothing)<[card: CardRemoval]>('/customer/card/delete', {
    ...signedIn,
    invalidatesTags: ['cards'],
  }),
};
