import { isUnexpired } from '@/basics/clock';
import { keptValues } from '@/store/kept';
import type { RatingHistory } from '@/types/misc';
import type { RatingLocation } from './location';

const { ratings } = keptValues;

const DAY = 24 * 60 * 60 * 1000;
/**
 * The app asks only shoppers who have used it a few times to rate it, and not again for 90 days.
 */
const HOME_VISITS = 5;
const LIST_VISITS = 3;
const PAUSE = 90 * DAY;

type RatedPage = 'HomePage' | 'PCPPage' | 'SearchPage';

const emptyHistory: RatingHistory = { firstTime: true, visits: {}, shown: {} };

let queue: Promise<unknown> = Promise.resolve();

/** One change after the other: each begins with what the last one wrote. */
function change(edit: (record: RatingHistory) => Partial<RatingHistory>) {
  queue = queue.then(() =>
    ratings.change((record) => ({ ...(record ?? emptyHistory), ...edit(record ?? emptyHistory) })),
  );
  return queue;
}

export const InitialStorageRating = () => change(() => ({}));

/** Counts a visit of a page. */
export const setRatingForHomepage = (page: RatedPage) =>
  change(({ visits }) => ({ visits: { ...visits, [page]: (visits[page] ?? 0) + 1 } }));

export function saveLastDate(location: RatingLocation) {
  const date = new Date().toISOString();
  return change(({ shown }) => ({ shown: { ...shown, [location]: date } }));
}

/** Without a record the hint is not shown. */
export const isRatingHintDue = async () => Boolean((await ratings.read())?.firstTime);

export const hideCoachMarkRating = () => change(() => ({ firstTime: false }));

/** Whether the shopper may be asked on the home tab now. */
export async function isAllRequirementHomePageDone(now = new Date()): Promise<boolean> {
  await queue;
  const { visits, shown } = (await ratings.read()) ?? emptyHistory;
  const { HomePage = 0, PCPPage = 0, SearchPage = 0 } = visits;
  const isPauseOver = Object.values(shown).every(
    (date) => !isUnexpired(Date.parse(date) + PAUSE, PAUSE, now.getTime()),
  );
  return HomePage >= HOME_VISITS && PCPPage + SearchPage >= LIST_VISITS && isPauseOver;
}
