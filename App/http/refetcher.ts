import { monotonicNow } from '@/basics/clock';
import { isSame } from '@/basics/isSame';
import { appState } from '@/platform/appState';
import type { ApiResponse, Tag } from '@/types/api';
import { SETTLING_MS } from './lostAnswers';
import { onNextTry } from './nextTry';
import { failedForNow } from './outcome';
import type { ScreenFocus } from './screenFocus';
import { haveCommonTag, onInvalidated } from './tags';

interface Query<Answer> {
  /** `isAwaited` is false for a refetch in the background: if it fails, the shown data stays. */
  ask: (isAwaited: boolean) => Promise<ApiResponse<Answer>>;
  show: (response: ApiResponse<Answer>, isAwaited: boolean) => void;
  /** Set for data that must be shown: the request is retried until this accepts the response. */
  isThere?: (response: ApiResponse<Answer>) => boolean;
}

interface Options {
  /** The tags of the answers, if they are known before the first answer. */
  providesTags?: Tag[];
  /** Whether the shopper is near the data. If not, a refetch waits until they are. */
  isNear?: () => boolean;
}

/**
 * Loads data for a screen and keeps it up to date. Only the newest query counts. It is sent again,
 * and retried until it is answered, once its data has changed or may have changed while the shopper
 * was in another app. Meanwhile the old answer stays on the screen.
 */
export function createRefetcher<Answer>({ providesTags, isNear = () => true }: Options = {}) {
  let newestQuery: Query<Answer> | null = null;
  let turn = 0;
  let isAwaited = false;
  let tags = providesTags;
  let newestAnswer: Answer | null | undefined;
  /** The shopper's long visits to other apps before the newest request. */
  let absencesBefore = 0;
  /** By when the back end knows of the newest change. */
  let settledAt = 0;
  /** The shown data is out of date. */
  let isStale = false;
  /** A refetch waits until the shopper is near the data. */
  let isPutOff = false;
  /** How many tries in a row have failed. */
  let failures = 0;
  /** The screen that shows it; null while none does, and then nothing is refetched. */
  let focus: ScreenFocus | null = null;
  let cancelNextTry = () => {};

  async function load(query: Query<Answer>): Promise<ApiResponse<Answer>> {
    cancelNextTry();
    isPutOff = false;
    turn += 1;
    const ownTurn = turn;
    absencesBefore = appState.longAbsences();
    const isAfterChange = monotonicNow() < settledAt;
    const response = await query.ask(isAwaited);
    if (ownTurn !== turn) return response;
    tags = response.providesTags ?? tags;
    const hasFailed = failedForNow(response) || query.isThere?.(response) === false;
    const oldAnswer = newestAnswer;
    if (!hasFailed) newestAnswer = response.data?.data;
    failures = hasFailed && (isStale || query.isThere) ? failures + 1 : 0;
    isStale &&= hasFailed;
    const wasAwaited = isAwaited;
    isAwaited = false;
    waitForNextTry();
    // If the answer is still the same, the back end may not know of the change yet: the data is
    // loaded once more, as the old answer would undo the change on the screen.
    const isTooEarly = isAfterChange && !hasFailed && focus && isSame(newestAnswer, oldAnswer);
    if (isTooEarly) {
      const timer = setTimeout(refetch, SETTLING_MS);
      cancelNextTry = () => clearTimeout(timer);
    }
    if (wasAwaited || !isTooEarly) query.show(response, wasAwaited);
    return response;
  }

  /** Refetches the data; the shown data stays until the new answer is there. */
  async function refetch() {
    if (!newestQuery) return;
    isPutOff = !isNear();
    if (isPutOff) return;
    isStale = true;
    await load(newestQuery);
  }

  function waitForNextTry() {
    if (failures && focus) cancelNextTry = onNextTry(failures, refetch, focus);
  }

  const refetchAfterChange = (changedTags: Tag[]) => {
    if (!haveCommonTag(tags, changedTags)) return;
    settledAt = monotonicNow() + SETTLING_MS;
    refetch();
  };

  /**
   * Called when the shopper returns to the data: refetches it if that was put off, or if it is
   * older than the shopper's last long visit to another app. A failed refetch waits for its retry
   * instead.
   */
  const refetchIfDue = () => {
    if (isPutOff || (tags && !failures && absencesBefore < appState.longAbsences())) refetch();
  };

  /** Ignores all answers from now on, and refetches nothing. */
  function forget() {
    cancelNextTry();
    turn += 1;
    newestQuery = null;
    isAwaited = false;
    isStale = false;
    isPutOff = false;
    failures = 0;
  }

  return {
    /** Returns the answer to this query, even if that of a newer one is shown. */
    ask(query: Query<Answer>) {
      newestQuery = query;
      isAwaited = true;
      return load(query);
    },
    forget,
    /** The shown data may be out of date. */
    mayBeStale: () => isStale || isPutOff,
    refetch,
    refetchIfDue,
    /** Keeps the data up to date for this screen, until the returned function is called. */
    follow(screenFocus: ScreenFocus) {
      focus = screenFocus;
      waitForNextTry();
      const ends = [onInvalidated(refetchAfterChange), screenFocus.onReturn(refetchIfDue)];
      return () => {
        focus = null;
        cancelNextTry();
        for (const end of ends) end();
      };
    },
  };
}

export type Refetcher = Pick<ReturnType<typeof createRefetcher>, 'follow'>;
