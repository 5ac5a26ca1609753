import CreditCardActions from '@/store/creditCard';
import { serveChange } from '../workers';

// The back end saves a card once it is verified. Each of these requests starts that.
export const externalCreditCardWatchers = [
  serveChange(CreditCardActions.midtransTokenRequest, {
    ask: (api, { data }) => api.verifyCard(data),
    success: CreditCardActions.midtransTokenSuccess,
    failure: CreditCardActions.midtransTokenFailure,
  }),
  serveChange(CreditCardActions.creditCardSaveRequest, {
    ask: (api, { data }) => api.verifyCard(data),
    success: CreditCardActions.creditCardSaveSuccess,
    failure: (messages) => CreditCardActions.creditCardSaveFailure({ messages }),
  }),
  serveChange(CreditCardActions.creditCardUpdateRequest, {
    ask: (api, { data }) => api.verifyCard(data),
    success: CreditCardActions.creditCardUpdateSuccess,
    failure: (messages) => CreditCardActions.creditCardUpdateFailure({ messages }),
  }),
];
