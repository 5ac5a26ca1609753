import { runningTime } from '@/basics/clock';
import { createListeners } from '@/basics/listeners';
import type { ApiResponse } from '@/types/api';
import { hasWords, LATE_MS, notMadeBy, pause, tellDoubt, WORK_MS } from './doubt';
import { nextTry } from './nextTry';
import { failedForNow, succeeded, unanswered } from './outcome';
import { inRow, type Wish, workOn } from './rows';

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
function createSetting() {
  const open: OpenWish[] = [];
  /** What was touched and is set: an older request that comes late may undo it. */
  let made = {};
  const additions = createListeners();
  /** What was sent without an answer so far, and when it is past. */
  const unheard = new Map<Wish['send'], Promise<void>>();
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

  /** Sends a wish once, and tells whether the thing is set. A newer one doesn't wait long for the answer. */
  async function isSetBy(wish: OpenWish) {
    const isFirstTry = !wish.tries && !unheard.size;
    wish.tries += 1;
    wish.patientUntil ||= runningTime() + PATIENCE_MS;
    const isLate = pause(LATE_MS).then(() => (open.at(-1) === wish ? nextWish() : undefined));
    const touched = Object.assign({}, made, ...open.map(({ part }) => part));
    const sent = wish.send(touched).catch(() => unanswered);
    const answer = await Promise.race([sent, isLate]);
    if (answer && !failedForNow(answer)) {
      const place = open.indexOf(wish);
      const isSet = succeeded(answer);
      if (isSet) made = touched;
      end(isSet ? open.splice(0, place + 1) : open.splice(place, 1), answer);
      return isSet;
    }
    if (answer?.problem !== 'NOT_BEGUN') unheard.set(wish.send, isPast(sent));
    if (!answer || open.at(-1) !== wish) return false;
    const isKnown = isFirstTry && (answer.problem === 'NOT_BEGUN' || hasWords(answer));
    if (isKnown || runningTime() > wish.patientUntil) end(open.splice(0), notMadeBy(answer));
    else {
      if (wish.tries === 1) tellDoubt();
      await Promise.race([nextTry(wish.tries), nextWish()]);
    }
    return false;
  }

  async function run() {
    let held: OpenWish | undefined;
    while (!isOver) {
      const wish = open.at(-1);
      if (wish) held = (await isSetBy(wish)) ? wish : held;
      else if (!unheard.size) isOver = true;
      else {
        // Nothing else is done to the thing while something old may still come.
        await Promise.race([Promise.all(unheard.values()), nextWish()]);
        if (open.length) continue;
        const isUndone = [...unheard.keys()].some((send) => send !== held?.send);
        unheard.clear();
        if (held && isUndone) open.push({ ...held, patientUntil: 0 });
      }
    }
  }
  return { add, run };
}

/**
 * Sets a part of one thing, such as the street of an address, until that is answered: twice does no harm. `send`
 * gets the part together with those that were set just before, and puts it over what the back end holds.
 */
export function setPart<Part extends object, Answer>(
  thing: string,
  part: Part,
  send: (touched: Part) => Promise<ApiResponse<Answer>>,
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
    inRow([thing], setting.run, setting.add);
  });
}

/** Sets what has only one value, such as a heart. */
export const setValue = <Answer>(thing: string, send: () => Promise<ApiResponse<Answer>>) =>
  setPart(thing, {}, send);
