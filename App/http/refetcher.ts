import { monotonicNow } from '@/basics/clock';
import { isSame } from '@/basics/isSame';
import { appState } from '@/platform/appState';
import type { ApiResponse, Tag } from '@/types/api';
import { SETTLING_MS } from './lostAnswers';
import { onNextTry } from './nextTry';
import { failedForNow } from './outcome';
import type { ScreenFocus } from './screenFocus';
import { areSettled, haveCommonTag, onInvalidated } from './tags';

interface Query<Answer> {
  /** `isAwaited` is false for a refetch in the background: if it fails, the shown data stays. */
  ask: (isAwaited: boolean) => Promise<ApiResponse<Answer>>;
  show: (response: ApiResponse<Answer>, isAwaited: boolean) => void;
  /**
   * Set for data that must be shown: the request is retried until this accepts the response. With
   * `() => true`, it is retried only after a failure that may pass.
   */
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
 *
 * The back end may need a moment until it knows of a change. So what is loaded right after one is
 * loaded once more when the back end must know of it.
 */
export function createRefetcher<Answer>({ providesTags, isNear = () => true }: Options = {}) {
  let newestQuery: Query<Answer> | null = null;
  let turn = 0;
  let isAwaited = false;
  let tags = providesTags;
  let newestAnswer: Answer | null | undefined;
  /** The newest answer includes all changes: the back end must have known of them. */
  let isSettled = true;
  /** How many long visits to other apps came before the newest request. */
  let absencesBefore = 0;
  /** The shown data is out of date. */
  let isStale = false;
  /** A refetch waits until the shopper is near the data. */
  let isPutOff = false;
  /** How many tries in a row have failed. */
  let failures = 0;
  /** The screen that shows it; null while none does, and then nothing is refetched. */
  let focus: ScreenFocus | null = null;
  let cancelNextLoad = () => {};

  async function load(query: Query<Answer>): Promise<ApiResponse<Answer>> {
    cancelNextLoad();
    isPutOff = false;
    turn += 1;
    const ownTurn = turn;
    absencesBefore = appState.longAbsences();
    const askedAt = monotonicNow();
    const response = await query.ask(isAwaited);
    if (ownTurn !== turn) return response;
    tags = response.providesTags ?? tags;
    const hasFailed = failedForNow(response) || query.isThere?.(response) === false;
    failures = hasFailed && (isStale || !isSettled || query.isThere) ? failures + 1 : 0;
    isStale &&= hasFailed;
    const wasAwaited = isAwaited;
    isAwaited = false;
    let lacksChange = false;
    if (!hasFailed) {
      const answer = response.data?.data;
      isSettled = areSettled(tags, askedAt);
      lacksChange = !isSettled && isSame(answer, newestAnswer);
      newestAnswer = answer;
    }
    planNextLoad();
    // An answer from before the change would undo that on the screen.
    if (wasAwaited || !lacksChange) query.show(response, wasAwaited);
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

  /** After a failure, or an answer that may lack a change, the data is loaded again by itself. */
  function planNextLoad() {
    if (!focus) return;
    if (failures) cancelNextLoad = onNextTry(failures, refetch, focus);
    else if (!isSettled) {
      const timer = setTimeout(refetch, SETTLING_MS);
      cancelNextLoad = () => clearTimeout(timer);
    }
  }

  const refetchAfterChange = (changedTags: Tag[]) => {
    if (haveCommonTag(tags, changedTags)) refetch();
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
    cancelNextLoad();
    turn += 1;
    newestQuery = null;
    newestAnswer = undefined;
    isAwaited = false;
    isStale = false;
    isPutOff = false;
    isSettled = true;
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
      planNextLoad();
      const ends = [onInvalidated(refetchAfterChange), screenFocus.onReturn(refetchIfDue)];
      return () => {
        focus = null;
        cancelNextLoad();
        for (const end of ends) end();
      };
    },
  };
}

export type Refetcher = Pick<ReturnType<typeof createRefetcher>, 'follow'>;
