import { refusalWith } from '@/http/outcome';
import EmailActions from '@/store/external/email';
import NewsFeedActions from '@/store/external/newsFeed';
import NewsletterActions from '@/store/external/newsletter';
import StaticActions from '@/store/external/static';
import { baseListen, serveChange } from '../workers';

export const externalContentWatchers = [
  baseListen(StaticActions.staticServer, {
    ask: (api, { data }) => api.getStaticPage(data),
    success: StaticActions.staticSuccess,
    failure: StaticActions.staticFailure,
  }),
  baseListen(NewsFeedActions.newsFeedRequest, {
    ask: (api) => api.getNewsFeed(),
    success: NewsFeedActions.newsFeedSuccess,
    failure: NewsFeedActions.newsFeedFailure,
  }),
  serveChange(NewsFeedActions.newsFeedAddNews, {
    ask: (api, { data }) => api.addNews(data),
    success: NewsFeedActions.newsFeedAddNewsSuccess,
    failure: NewsFeedActions.newsFeedAddNewsFailure,
  }),
  serveChange(NewsletterActions.newsletterRequest, {
    ask: async (api, { data }) =>
      data?.email_address
        ? api.newsletterSubscribe({ email_address: data.email_address })
        : refusalWith('Periksa kembali email Anda.'),
    success: NewsletterActions.newsletterSuccess,
    failure: NewsletterActions.newsletterFailure,
  }),
  serveChange(EmailActions.emailB2bRequest, {
    ask: (api, { data }) => api.sendEnquiry(data),
    success: () => EmailActions.emailB2bSuccess(),
    failure: EmailActions.emailB2bFailure,
  }),
];
