import { readRecord } from '@/basics/readRecord';
import { storage } from '@/platform/storage';
import type { RatingLocation } from './location';

const KEY = 'Rating';

const DAY = 24 * 60 * 60 * 1000;
/** Only shoppers who have used the app a few times are asked, and not again for 90 days. */
const HOME_VISITS = 5;
const LIST_VISITS = 3;
const PAUSE = 90 * DAY;

export type RatedPage = 'HomePage' | 'PCPPage' | 'SearchPage';

interface RatingRecord {
  /** The hint over "Review Aplikasi" has not been shown yet. */
  firstTime: boolean;
  visits: Partial<Record<RatedPage, number>>;
  /** When the sheet was last shown in each place. */
  shown: Partial<Record<RatingLocation, string>>;
}

async function read(): Promise<RatingRecord> {
  const { firstTime = true, visits, shown } = readRecord(await storage.getItem(KEY)) ?? {};
  return {
    firstTime: Boolean(firstTime),
    visits: readRecord(visits) ?? {},
    shown: readRecord(shown) ?? {},
  };
}

let line = Promise.resolve();

/** One change after the other: each begins with what the last one wrote. */
function change(next: (record: RatingRecord) => Partial<RatingRecord>) {
  line = line
    .then(async () => {
      const record = await read();
      await storage.setItem(KEY, JSON.stringify({ ...record, ...next(record) }));
    })
    .catch(() => {});
  return line;
}

export const InitialStorageRating = () => change(() => ({}));

/** Counts a visit of a page. */
export const setRatingForHomepage = (page: RatedPage) =>
  change(({ visits }) => ({ visits: { ...visits, [page]: (visits[page] ?? 0) + 1 } }));

export const saveLastDate = (location: RatingLocation) =>
  change(({ shown }) => ({ shown: { ...shown, [location]: new Date().toISOString() } }));

/** Without a record the hint is not shown. */
export const isRatingHintDue = () =>
  storage.getItem(KEY).then(
    (text) => Boolean(readRecord(text)?.firstTime),
    () => false,
  );

export const hideCoachMarkRating = () => change(() => ({ firstTime: false }));

/** Whether the shopper may be asked on the home tab now. */
export async function isAllRequirementHomePageDone(now = new Date()): Promise<boolean> {
  await line;
  const { visits, shown } = await read();
  const { HomePage = 0, PCPPage = 0, SearchPage = 0 } = visits;
  const isRested = Object.values(shown).every(
    (date) => !(now.getTime() - Date.parse(date) < PAUSE),
  );
  return HomePage >= HOME_VISITS && PCPPage + SearchPage >= LIST_VISITS && isRested;
}
