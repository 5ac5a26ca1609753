import { isSame } from '@/basics/isSame';
import { appState } from '@/platform/appState';
import type { ApiResponse, Tag } from '@/types/api';
import { SETTLING_MS } from './lostAnswers';
import { onNextTry } from './nextTry';
import { failedForNow } from './outcome';
import type { ScreenFocus } from './screenFocus';
import { haveCommonTag, onInvalidated } from './tags';

interface Question<Answer> {
  /** `isAwaited` is false for a refetch in the background: its failure leaves what is shown. */
  ask: (isAwaited: boolean) => Promise<ApiResponse<Answer>>;
  show: (response: ApiResponse<Answer>, isAwaited: boolean) => void;
  /** For data that the shopper has to see: it is requested until this says that it has come. */
  isThere?: (response: ApiResponse<Answer>) => boolean;
}

interface Options {
  /** The tags of its answers, where they are known before the first one. */
  providesTags?: Tag[];
  /** Whether the shopper is near the data. If not, a refetch waits until they are. */
  isNear?: () => boolean;
}

/**
 * Loads one thing for a screen and keeps it up to date. Only the newest question counts. When its
 * answer has changed, or may have while the shopper was in another app, the question is repeated
 * until it is answered; the old answer is shown meanwhile.
 */
export function createRefetcher<Answer>({ providesTags, isNear = () => true }: Options = {}) {
  let question: Question<Answer> | null = null;
  let turn = 0;
  let isAwaited = false;
  let tags = providesTags;
  let newestAnswer: Answer | null | undefined;
  let askedAt = 0;
  /** What is shown is out of date. */
  let isOld = false;
  let isPutOff = false;
  let misses = 0;
  /** The screen that shows it; null while none does, and then nothing is refetched. */
  let focus: ScreenFocus | null = null;
  let callOff = () => {};

  async function load(ownQuestion: Question<Answer>): Promise<ApiResponse<Answer>> {
    callOff();
    isPutOff = false;
    turn += 1;
    const ownTurn = turn;
    askedAt = Date.now();
    const response = await ownQuestion.ask(isAwaited);
    if (ownTurn !== turn) return response;
    tags = response.providesTags ?? tags;
    newestAnswer = response.data?.data;
    const isMissed = failedForNow(response) || ownQuestion.isThere?.(response) === false;
    misses = isMissed && (isOld || ownQuestion.isThere) ? misses + 1 : 0;
    isOld &&= isMissed;
    const wasAwaited = isAwaited;
    isAwaited = false;
    waitForNextTry();
    ownQuestion.show(response, wasAwaited);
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
    if (misses && focus) callOff = onNextTry(misses, renew, focus);
  }

  /** Refetches after a change, and once more a moment later if the answer is still the same. */
  const hear = async (changedTags: Tag[]) => {
    if (!question || !haveCommonTag(tags, changedTags)) return;
    const oldAnswer = newestAnswer;
    const renewal = renew();
    const ownTurn = turn;
    await renewal;
    const isOver = ownTurn !== turn || isOld || isPutOff || !focus;
    if (isOver || !isSame(newestAnswer, oldAnswer)) return;
    const timer = setTimeout(renew, SETTLING_MS);
    callOff = () => clearTimeout(timer);
  };
  /** The shopper has come back to the data. A refetch that has failed waits for its next try. */
  const look = () => {
    if (isPutOff || (tags && !misses && askedAt < appState.returnedAt())) renew();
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
    ask(newQuestion: Question<Answer>) {
      question = newQuestion;
      isAwaited = true;
      return load(newQuestion);
    },
    forget,
    /** What is shown may be out of date. */
    isOld: () => isOld || isPutOff,
    renew,
    look,
    /** Keeps it up to date for this screen, until the returned function is called. */
    follow(screenFocus: ScreenFocus) {
      focus = screenFocus;
      waitForNextTry();
      const ends = [onInvalidated(hear), screenFocus.onReturn(look)];
      return () => {
        focus = null;
        callOff();
        for (const end of ends) end();
      };
    },
  };
}

export type Refetcher = Pick<ReturnType<typeof createRefetcher>, 'follow'>;
