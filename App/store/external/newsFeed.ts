import type { NewsEntry, NewsFeed } from '@/types/content';
import { noFields, storeRecord, withData, withErr } from '../storeRecord';

const newsFeed = storeRecord(
  {
    /** Shared by the feed and a new entry. */
    fetching: false,
    data: null as NewsEntry[] | null,
    allData: null as NewsEntry[] | null,
    err: null as string | null,
    show: false,
  },
  (define) => ({
    newsFeedRequest: define(noFields, { fetching: true, err: null, data: null, show: false }),
    newsFeedSuccess: define(withData<NewsFeed>, (_, { data: { data, sortedArr, show } }) => ({
      fetching: false,
      data,
      allData: sortedArr,
      err: null,
      show,
    })),
    newsFeedFailure: define(withErr, (_, { err }) => ({ fetching: false, err, show: false })),
    newsFeedAddNews: define(withData<Partial<NewsEntry>>, {
      fetching: true,
      err: null,
    }),
    newsFeedAddNewsSuccess: define(withData<NewsEntry[]>, (_, { data }) => ({
      fetching: false,
      allData: data,
      err: null,
    })),
    newsFeedAddNewsFailure: define(withErr, (_, { err }) => ({ fetching: false, err })),
  }),
);

export const { INITIAL_STATE, reducer, types: NewsFeedTypes } = newsFeed;
export default newsFeed.creators;
