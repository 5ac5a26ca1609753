import { appState } from '@/platform/appState';
import type { ApiResponse, Subject } from '@/types/api';
import { concerns } from './subjects';

/** Shoppers pay in other apps, and confirm an address or a card there; meanwhile a sale may begin. */
const quick: Subject[] = ['orders', 'profile', 'cards', 'sales'];
/** How long an answer about these counts as true, in milliseconds: nobody pays in less. */
const MOMENT = 20_000;
/** How long all else counts as true. */
const WHILE = 600_000;

/** What the answer to the newest request tells of, and whether that may have changed since. */
export function createLastAnswer(shows?: Subject[]) {
  let subjects = shows;
  let askedAt = 0;
  return {
    async to<Answer>(request: Promise<ApiResponse<Answer>>) {
      askedAt = Date.now();
      const response = await request;
      subjects = response.shows ?? subjects;
      return response;
    },
    isShowing: (changed: Subject[]) => concerns(subjects, changed),
    /** The shopper has been in another app since. A clock may also have been set back. */
    isOutdated() {
      if (!subjects) return false;
      const lasts = concerns(subjects, quick) ? MOMENT : WHILE;
      return appState.returnedAt() - askedAt > lasts || askedAt > Date.now();
    },
  };
}
