import EmailActions from '@/store/email';
import { baseListenInOrder, write } from './workers';

export const emailWatchers = [
  baseListenInOrder([
    write(EmailActions.emailB2bRequest, {
      ask: (api, { data }) => api.sendEnquiry(data),
      success: () => EmailActions.emailB2bSuccess(),
      failure: EmailActions.emailB2bFailure,
    }),
  ]),
];
