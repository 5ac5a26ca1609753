import { runningTime } from '@/basics/clock';
import { createListeners } from '@/basics/listeners';
import type { ApiResponse } from '@/types/api';
import { hasWords, LATE_MS, notMadeBy, pause, tellDoubt, unheardBy, WORK_MS } from './doubt';
import { nextTry } from './nextTry';
import { failedForNow, succeeded, unanswered } from './outcome';
import { inQueue, type Wish, workOn } from './queues';

/** What can't be set for so long isn't tried again. */
const PATIENCE_MS = 45_000;

interface OpenWish extends Wish {
  tries: number;
  patientUntil: number;
}

/** Resolves once the back end can't do any more what was sent. */
async function isPast(sent: Promise<ApiResponse>) {
  const answer = await sent;
  if (failedForNow(answer) && answer.problem !== 'NOT_BEGUN') await pause(WORK_MS);
}

/**
 * Sets one thing to what is wished for last. What is set ends the older wishes, too; after a refusal the one
 * before counts again.
 */
function createSetting(things: string[]) {
  /** What waits for its answer, the newest last. */
  const open: OpenWish[] = [];
  /** What was made last, with all that was touched by then. */
  let made: OpenWish | undefined;
  /** What was sent and may still come unheard, and when that is past. */
  const unheard = new Map<Wish['send'], Promise<void>>();
  const additions = createListeners();
  let isOver = false;

  const add = (wish: Wish) => {
    if (isOver) return false;
    open.push({ ...wish, tries: 0, patientUntil: 0 });
    additions.tell();
    return true;
  };
  const nextWish = () =>
    new Promise<void>((resolve) => {
      const stop = additions.add(() => {
        stop();
        resolve();
      });
    });

  const end = (wishes: OpenWish[], response: ApiResponse) => {
    for (const { tell } of wishes) tell(response);
  };
  /** What is set again stays open. */
  const endAll = (response: ApiResponse) => end(open.splice(open[0] === made ? 1 : 0), response);
  /** Another change waits for this one to be over. */
  const isInTheWay = () => things.some((thing) => workOn(thing)?.add !== add);

  /** Sends the newest wish once. A newer one doesn't wait long for the answer. */
  async function send(wish: OpenWish) {
    const isFirstTry = !wish.tries && !open.some((each) => unheard.has(each.send));
    wish.tries += 1;
    wish.patientUntil ||= runningTime() + PATIENCE_MS;
    const isLate = pause(LATE_MS).then(() => (open.at(-1) === wish ? nextWish() : undefined));
    const part = Object.assign({}, made?.part, ...open.map((each) => each.part));
    const sent = wish.send(part).catch(() => unanswered);
    const answer = await Promise.race([sent, isLate]);
    if (answer && succeeded(answer)) {
      made = { ...wish, part, patientUntil: 0 };
      end(open.splice(0, open.indexOf(wish) + 1), answer);
    } else if (answer && !failedForNow(answer)) end(open.splice(open.indexOf(wish), 1), answer);
    else {
      if (answer?.problem !== 'NOT_BEGUN') unheard.set(wish.send, isPast(sent));
      if (answer && open.at(-1) === wish) await untilNextTry(wish, answer, isFirstTry);
    }
  }

  async function untilNextTry(wish: OpenWish, failure: ApiResponse, isFirstTry: boolean) {
    const isKnown = isFirstTry && (failure.problem === 'NOT_BEGUN' || hasWords(failure));
    if (isKnown) return endAll(notMadeBy(failure));
    if (runningTime() > wish.patientUntil) {
      if (wish !== made) return endAll(unheardBy(failure));
      // Its sender has heard that it holds, so only what waits for it ends that.
      if (isInTheWay()) return end(open.splice(0), unheardBy(failure));
    }
    if (wish.tries === 1) tellDoubt();
    await Promise.race([nextTry(isInTheWay() ? 1 : wish.tries), nextWish()]);
  }

  async function run() {
    while (!isOver) {
      const wish = open.at(-1);
      if (wish) await send(wish);
      else if (!unheard.size) isOver = true;
      else {
        // Nothing else is done to the thing while something old may still come. That would undo what was made.
        await Promise.race([Promise.all(unheard.values()), nextWish()]);
        if (open.length) continue;
        const isUndone = [...unheard.keys()].some((each) => each !== made?.send);
        unheard.clear();
        if (made && isUndone) open.push(made);
      }
    }
  }
  return { add, run };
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
    const things = [thing, whole];
    const setting = createSetting(things);
    setting.add(wish);
    inQueue(things, setting.run, setting.add);
  });
}

/** Sets what has only one value, such as a heart. */
export const setValue = <Answer>(thing: string, send: () => Promise<ApiResponse<Answer>>) =>
  setPart(thing, {}, send);
