import EmailActions from '@/store/email';
import { offered, serveChange } from './workers';

export const emailWatchers = [
  serveChange(offered(EmailActions.emailB2bRequest), {
    ask: (api, { data }) => api.sendEnquiry(data),
    success: () => EmailActions.emailB2bSuccess(),
    failure: EmailActions.emailB2bFailure,
  }),
];
