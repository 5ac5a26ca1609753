import { storage } from '@/platform/storage';
import {
  hideCoachMarkRating,
  InitialStorageRating,
  isAllRequirementHomePageDone,
  saveLastDate,
  setRatingForHomepage,
} from './ratingRecord';

const now = new Date('2026-06-30T12:00:00Z');
const visits = { HomePage: 5, PCPPage: 2, SearchPage: 1 };

test.each([
  ['a regular visitor', { visits }, true],
  ['one who has only looked at the home tab', { visits: { HomePage: 50 } }, false],
  ['one who came a few times', { visits: { ...visits, HomePage: 4 } }, false],
  ['one asked last month', { visits, shown: { Homepage: '2026-06-01T12:00:00Z' } }, false],
  ['one asked last year', { visits, shown: { Homepage: '2025-06-01T12:00:00Z' } }, true],
  ['one whose record is damaged', 'HomePage: 5', false],
])('is asked for a rating or not: %s', async (_title, record, expected) => {
  await storage.setItem('Rating', typeof record === 'string' ? record : JSON.stringify(record));
  expect(await isAllRequirementHomePageDone(now)).toBe(expected);
});

test('visits that are counted at the same moment all count, and the hint is kept as shown', async () => {
  await storage.removeItem('Rating');
  InitialStorageRating();
  for (const page of ['HomePage', 'HomePage', 'HomePage', 'HomePage', 'HomePage'] as const)
    setRatingForHomepage(page);
  for (const page of ['PCPPage', 'SearchPage', 'PCPPage'] as const) setRatingForHomepage(page);
  hideCoachMarkRating();
  expect(await isAllRequirementHomePageDone()).toBe(true);
  expect(JSON.parse(String(await storage.getItem('Rating')))).toMatchObject({ firstTime: false });

  saveLastDate('Homepage');
  expect(await isAllRequirementHomePageDone()).toBe(false);
});
