import { appState } from '@/platform/appState';
import type { ApiResponse, Subject } from '@/types/api';
import { concerns } from './subjects';

/** How long an answer counts as true, in milliseconds. Nobody pays in another app in less. */
const MOMENT = 20_000;
/** The same for prices and offers. */
const OFFER = 600_000;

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
      const lasts = subjects.includes('offers') ? OFFER : MOMENT;
      return appState.returnedAt() - askedAt > lasts || askedAt > Date.now();
    },
  };
}
