import { refused } from '@/http/outcome';
import NewsletterActions from '@/store/newsletter';
import { dispatchedExternally, serveChange } from './workers';

export const newsletterWatchers = [
  serveChange(dispatchedExternally(NewsletterActions.newsletterRequest), {
    ask: async (api, { data }) =>
      data?.email_address
        ? api.newsletterSubscribe({ email_address: data.email_address })
        : refused('Periksa kembali email Anda.'),
    success: NewsletterActions.newsletterSuccess,
    failure: NewsletterActions.newsletterFailure,
  }),
];
