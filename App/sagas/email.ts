import EmailActions from '@/store/email';
import { offered, write } from './workers';

export const emailWatchers = [
  write(offered(EmailActions.emailB2bRequest), {
    ask: (api, { data }) => api.sendEnquiry(data),
    success: () => EmailActions.emailB2bSuccess(),
    failure: EmailActions.emailB2bFailure,
  }),
];
