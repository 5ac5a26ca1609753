import { isSame } from '@/basics/isSame';
import { appState } from '@/platform/appState';
import type { ApiResponse, Subject } from '@/types/api';
import { SETTLING_MS } from './doubt';
import { onNextTry } from './nextTry';
import { failedForNow } from './outcome';
import type { Sight } from './sight';
import { concerns, onChange } from './subjects';

interface Question<Answer> {
  /** Nobody awaits what only brings up to date: a failure of that leaves what is shown. */
  ask: (isAwaited: boolean) => Promise<ApiResponse<Answer>>;
  show: (response: ApiResponse<Answer>, isAwaited: boolean) => void;
  /** For what the shopper has to see whatever happens: it is asked for until this says yes. */
  isThere?: (response: ApiResponse<Answer>) => boolean;
}

interface Options {
  /** What its answers tell of, where that is known before the first one. */
  shows?: Subject[];
  /** What the shopper isn't near is loaded again once it is looked at. */
  isNear?: () => boolean;
}

/**
 * One thing that is read from the back end and shown. The newest question counts. Once its answer has
 * changed, or may have while the shopper was away, it is asked again until that has worked; what is shown
 * stays meanwhile.
 */
export function createReading<Answer>({ shows, isNear = () => true }: Options = {}) {
  let question: Question<Answer> | null = null;
  let turn = 0;
  let isAwaited = false;
  let subjects = shows;
  let newest: Answer | null | undefined;
  let askedAt = 0;
  /** What is shown isn't so any more. */
  let isOld = false;
  let isPutOff = false;
  let misses = 0;
  /** Where it is seen. What nobody looks at isn't asked for again. */
  let sight: Sight | null = null;
  let callOff = () => {};

  async function load(own: Question<Answer>): Promise<ApiResponse<Answer>> {
    callOff();
    isPutOff = false;
    turn += 1;
    const began = turn;
    askedAt = Date.now();
    const response = await own.ask(isAwaited);
    if (began !== turn) return response;
    subjects = response.shows ?? subjects;
    newest = response.data?.data;
    const isMissed = failedForNow(response) || own.isThere?.(response) === false;
    misses = isMissed && (isOld || own.isThere) ? misses + 1 : 0;
    isOld &&= isMissed;
    const wasAwaited = isAwaited;
    isAwaited = false;
    waitForNextTry();
    own.show(response, wasAwaited);
    return response;
  }

  /** What is shown stays until the new answer is there. */
  async function renew() {
    if (!question) return;
    isPutOff = !isNear();
    if (isPutOff) return;
    isOld = true;
    await load(question);
  }

  function waitForNextTry() {
    if (misses && sight) callOff = onNextTry(misses, renew, sight);
  }

  /** These have changed at the back end. Where nothing of it shows yet, it may a moment later. */
  const hear = async (changed: Subject[]) => {
    if (!question || !concerns(subjects, changed)) return;
    const before = newest;
    const renewal = renew();
    const own = turn;
    await renewal;
    const isOver = own !== turn || isOld || isPutOff || !sight;
    if (isOver || !isSame(newest, before)) return;
    const timer = setTimeout(renew, SETTLING_MS);
    callOff = () => clearTimeout(timer);
  };
  /** The shopper has come back to it. What has failed waits for its next try. */
  const look = () => {
    if (isPutOff || (subjects && !misses && askedAt < appState.returnedAt())) renew();
  };

  /** No answer counts any more, and nothing is asked again. */
  function forget() {
    callOff();
    turn += 1;
    question = null;
    isAwaited = false;
    isOld = false;
    isPutOff = false;
    misses = 0;
  }

  return {
    /** Gives each question its own answer, whichever is shown. */
    ask(next: Question<Answer>) {
      question = next;
      isAwaited = true;
      return load(next);
    },
    forget,
    /** What is shown may not be so any more. */
    isOld: () => isOld || isPutOff,
    renew,
    look,
    /** Keeps it up to date for who looks from there, until the returned function is called. */
    follow(from: Sight) {
      sight = from;
      waitForNextTry();
      const ends = [onChange(hear), from.onReturn(look)];
      return () => {
        sight = null;
        callOff();
        for (const end of ends) end();
      };
    },
  };
}

export type Reading = Pick<ReturnType<typeof createReading>, 'follow'>;
