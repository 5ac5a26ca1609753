import AuthActions from '@/store/auth';
import { keepSession } from '../auth';
import { serveChange } from '../workers';

export const externalAuthWatchers = [
  serveChange(AuthActions.authCheckoutRequest, {
    ask: (api, { data }) => keepSession(api.signIn(data)),
    success: ({ customer }) => AuthActions.authSuccess(customer),
    failure: AuthActions.authFailure,
  }),
  serveChange(AuthActions.authResetRequest, {
    ask: (api, { data }) => keepSession(api.signIn(data)),
    success: ({ customer }) => AuthActions.authResetSuccess(customer),
    failure: AuthActions.authResetFailure,
  }),
];
