import { runningTime } from '@/basics/clock';
import { createListeners } from '@/basics/listeners';
import type { ApiResponse } from '@/types/api';
import { hasWords, LATE_MS, notMadeBy, pause, tellDoubt, unheardBy, WORK_MS } from './doubt';
import { nextTry } from './nextTry';
import { failedForNow, succeeded, unanswered } from './outcome';
import { inQueue, type Wish, workOn } from './queues';

/** Nobody waits longer than this to hear whether a value was set. */
const PATIENCE_MS = 45_000;
/** What was set is set again for so long, where an older value may have come after it and nobody waits. */
const AGAIN_MS = 300_000;

interface OpenWish extends Wish {
  tries: number;
  /** When it was sent first. */
  since?: number;
  /** It may have reached the back end. */
  isUnheard?: boolean;
  /** The shopper has heard that nobody knows yet what became of it. */
  isDoubted?: boolean;
}

/** The back end has done nothing, and says so. */
const isNotMade = (failure: ApiResponse) => failure.problem === 'NOT_BEGUN' || hasWords(failure);

/** Resolves once the back end can't do any more what was sent. */
async function isPast(sent: Promise<ApiResponse>) {
  const answer = await sent;
  if (failedForNow(answer) && !isNotMade(answer)) await pause(WORK_MS);
}

/**
 * Sets one thing to what is wished for last. What is set ends the older wishes, too; after a refusal the one
 * before counts again.
 */
function createSetting() {
  /** Those whose shoppers wait to hear what became of them, the newest last. */
  const open: OpenWish[] = [];
  /** What was made last, with all that was touched by then. */
  let made: Wish | undefined;
  /** The same, while it is set once more: an older value may have come after it. */
  let again: OpenWish | undefined;
  /** When what was sent and may still come unheard is past. One wish may have been sent several times. */
  const unheard = new Map<Promise<void>, Wish['send']>();
  const news = createListeners();
  let isAwaited = false;
  let isOver = false;

  const due = () => open.at(-1) ?? again;
  const add = (wish: Wish) => {
    if (isOver) return false;
    open.push({ ...wish, tries: 0 });
    news.tell();
    return true;
  };
  /** Another change waits. What is set again has no more time now than any other value. */
  const hurry = () => {
    isAwaited = true;
    if (!open.length) news.tell();
  };
  const nextNews = () =>
    new Promise<void>((resolve) => {
      const stop = news.add(() => {
        stop();
        resolve();
      });
    });

  const end = (wishes: OpenWish[], response: ApiResponse) => {
    for (const { tell } of wishes) tell(response);
  };

  const doubt = (wish: OpenWish) => {
    if (wish !== again && !wish.isDoubted) tellDoubt();
    wish.isDoubted = true;
  };

  async function send(wish: OpenWish) {
    const isFirst = wish !== again && !open.some(({ isUnheard }) => isUnheard);
    wish.tries += 1;
    wish.since ??= runningTime();
    const part = Object.assign({}, made?.part, ...open.map((each) => each.part));
    const sent = wish.send(part).catch(() => unanswered);
    const answer = await answerInTime(wish, sent);
    if (answer && succeeded(answer)) {
      made = { part, send: wish.send, tell: wish.tell };
      again = undefined;
      end(open.splice(0, open.indexOf(wish) + 1), answer);
    } else if (answer && !failedForNow(answer)) {
      if (wish === again) again = undefined;
      else end(open.splice(open.indexOf(wish), 1), answer);
    } else {
      if (!answer || !isNotMade(answer)) {
        wish.isUnheard = true;
        unheard.set(isPast(sent), wish.send);
      }
      if (due() === wish) await untilNextTry(wish, answer ?? unanswered, isFirst);
    }
  }

  /** Nobody waits longer than 8 seconds for the answer to an older wish. */
  async function answerInTime(wish: OpenWish, sent: Promise<ApiResponse>) {
    const answer = await Promise.race([sent, pause(LATE_MS)]);
    if (answer || due() !== wish) return answer;
    doubt(wish);
    return Promise.race([sent, nextNews(), patienceWith(wish)]);
  }

  const patienceWith = (wish: OpenWish) => {
    const patience = wish === again && !isAwaited ? AGAIN_MS : PATIENCE_MS;
    return pause((wish.since ?? 0) + patience - runningTime());
  };

  async function untilNextTry(wish: OpenWish, failure: ApiResponse, isFirst: boolean) {
    if (isFirst && isNotMade(failure)) return end(open.splice(0), notMadeBy(failure));
    doubt(wish);
    const isOutOfTime = patienceWith(wish).then(() => true);
    if (!(await Promise.race([nextTry(wish.tries), nextNews(), isOutOfTime]))) return;
    // Nobody knows what holds now, so nothing older may take its place.
    made = undefined;
    again = undefined;
    end(open.splice(0), unheardBy(failure));
  }

  /** Whether nothing old can come any more, unless there is news before. */
  const isAllPast = () => Promise.race([Promise.all(unheard.keys()).then(() => true), nextNews()]);

  /** Sets what was made once more if an older value may have come after it. */
  function setAgain() {
    const isUndone = [...unheard.values()].some((each) => each !== made?.send);
    unheard.clear();
    if (made && isUndone) again = { ...made, tries: 0 };
  }

  async function run() {
    while (!isOver) {
      const wish = due();
      if (wish) await send(wish);
      else if (!unheard.size) isOver = true;
      // Nothing else is done to the thing before. That would undo what was made.
      else if ((await isAllPast()) && !open.length) setAgain();
    }
  }
  return { add, hurry, run };
}

/**
 * Sets a part of one thing, such as the street of an address, until that is answered: twice does no harm. `send`
 * gets the part together with those that were set just before, and puts it over what the back end holds. What else
 * goes back along with it is of the same `whole`.
 */
export function setPart<Part extends object, Answer>(
  thing: string,
  part: Part,
  send: (touched: Part) => Promise<ApiResponse<Answer>>,
  whole = thing,
) {
  return new Promise<ApiResponse<Answer>>((resolve) => {
    const wish: Wish = {
      part,
      send: (touched) => send(touched as Part),
      tell: resolve as Wish['tell'],
    };
    if (workOn(thing)?.add?.(wish)) return;
    const setting = createSetting();
    setting.add(wish);
    inQueue([thing, whole], setting.run, setting);
  });
}

/** Sets what has only one value, such as a heart. */
export const setValue = <Answer>(thing: string, send: () => Promise<ApiResponse<Answer>>) =>
  setPart(thing, {}, send);
