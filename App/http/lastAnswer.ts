import { appState } from '@/platform/appState';
import type { ApiResponse, Subject } from '@/types/api';
import type { Sight } from './sight';
import { concerns } from './subjects';

/** Shoppers pay in other apps, and confirm an address or a card there; meanwhile a sale may begin. */
const quick: Subject[] = ['orders', 'profile', 'cards', 'sales'];
/** How long an answer about these counts as true, in milliseconds: nobody pays in less. */
const MOMENT = 20_000;
/** How long all else counts as true. */
const WHILE = 600_000;

/** The shop goes on with these while the shopper looks at other pages. */
const moving: Subject[] = ['orders'];
/** What has come so many milliseconds ago was asked for on the way back. */
const JUST_NOW = 500;

/** What the answer to the newest request tells of, and whether that may have changed since. */
export function createLastAnswer(shows?: Subject[]) {
  let subjects = shows;
  let askedAt = 0;
  let answeredAt = Number.POSITIVE_INFINITY;
  return {
    async to<Answer>(request: Promise<ApiResponse<Answer>>) {
      askedAt = Date.now();
      answeredAt = Number.POSITIVE_INFINITY;
      const response = await request;
      answeredAt = Date.now();
      subjects = response.shows ?? subjects;
      return response;
    },
    isShowing: (changed: Subject[]) => concerns(subjects, changed),
    /**
     * The shopper has been in another app since, or on another page. A clock may also have been set
     * back.
     */
    isOutdated(sight: Sight) {
      if (!subjects) return false;
      const lasts = concerns(subjects, quick) ? MOMENT : WHILE;
      return (
        appState.returnedAt() - askedAt > lasts ||
        (concerns(subjects, moving) && sight.inFrontSince() - answeredAt > JUST_NOW) ||
        askedAt > Date.now()
      );
    },
  };
}
