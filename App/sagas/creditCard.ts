import CreditCardActions from '@/store/creditCard';
import { baseListen, baseListenInOrder, write } from './workers';

export const creditCardWatchers = [
  baseListen(CreditCardActions.creditCardGetSavedRequest, {
    ask: (api, { data }) => api.getSavedCards(data),
    success: CreditCardActions.creditCardGetSavedSuccess,
    failure: CreditCardActions.creditCardGetSavedFailure,
  }),
  // A card is saved or replaced by its verification: each of these four starts one.
  baseListenInOrder([
    write(CreditCardActions.midtransRedirectUrlRequest, {
      ask: (api, { data }) => api.verifyCard(data),
      success: CreditCardActions.midtransRedirectUrlSuccess,
      failure: CreditCardActions.midtransRedirectUrlFailure,
    }),
    write(CreditCardActions.midtransTokenRequest, {
      ask: (api, { data }) => api.verifyCard(data),
      success: CreditCardActions.midtransTokenSuccess,
      failure: CreditCardActions.midtransTokenFailure,
    }),
    write(CreditCardActions.creditCardSaveRequest, {
      ask: (api, { data }) => api.verifyCard(data),
      success: CreditCardActions.creditCardSaveSuccess,
      failure: (messages) => CreditCardActions.creditCardSaveFailure({ messages }),
    }),
    write(CreditCardActions.creditCardUpdateRequest, {
      ask: (api, { data }) => api.verifyCard(data),
      success: CreditCardActions.creditCardUpdateSuccess,
      failure: (messages) => CreditCardActions.creditCardUpdateFailure({ messages }),
    }),
    write(CreditCardActions.creditCardDeleteRequest, {
      ask: (api, { data }) => api.deleteCard(data),
      success: (answer, { data }) => [
        CreditCardActions.creditCardDeleteSuccess(answer),
        CreditCardActions.creditCardGetSavedRequest(data.customer_id),
      ],
      failure: (messages) => CreditCardActions.creditCardDeleteFailure({ messages }),
    }),
  ]),
];
