import EmailActions from '@/store/email';
import { dispatchedExternally, serveChange } from './workers';

export const emailWatchers = [
  serveChange(dispatchedExternally(EmailActions.emailB2bRequest), {
    ask: (api, { data }) => api.sendEnquiry(data),
    success: () => EmailActions.emailB2bSuccess(),
    failure: EmailActions.emailB2bFailure,
  }),
];
