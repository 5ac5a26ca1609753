import { sendOnce } from '@/http/sendOnce';
import CreditCardActions from '@/store/creditCard';
import { baseListen, inOneFlow, serveChange } from './workers';

export const creditCardWatchers = [
  baseListen(CreditCardActions.creditCardGetSavedRequest, {
    ask: (api, { data }) => api.getSavedCards(data),
    success: CreditCardActions.creditCardGetSavedSuccess,
    failure: CreditCardActions.creditCardGetSavedFailure,
  }),
  // The back end saves a card once it is verified. The page shows only the verification of the card
  // that was typed last.
  inOneFlow(
    [
      serveChange(CreditCardActions.midtransRedirectUrlRequest, {
        ask: (api, { data }) => api.verifyCard(data),
        success: CreditCardActions.midtransRedirectUrlSuccess,
        failure: CreditCardActions.midtransRedirectUrlFailure,
      }),
    ],
    [CreditCardActions.creditCardReset, CreditCardActions.midtransRedirectUrlRequest],
  ),
  serveChange(CreditCardActions.creditCardDeleteRequest, {
    ask: (api, { data }) =>
      sendOnce({
        names: [`card ${data.masked_card}`],
        choice: data,
        send: () => api.deleteCard(data),
        read: () => api.getSavedCards(data.customer_id),
        isMade: (cards = []) => !cards.some(({ cc_number }) => cc_number === data.masked_card),
        shownIn: 'kartu tersimpan Anda',
      }),
    // The success action clears the list, so the other cards are put back.
    success: (answer, { data }, _response, { creditCard }) => {
      const otherCards = creditCard.savedData?.filter(
        ({ cc_number }) => cc_number !== data.masked_card,
      );
      return [
        CreditCardActions.creditCardDeleteSuccess(answer),
        ...(otherCards ? [CreditCardActions.creditCardGetSavedSuccess(otherCards)] : []),
      ];
    },
    failure: (messages) => CreditCardActions.creditCardDeleteFailure({ messages }),
  }),
];
