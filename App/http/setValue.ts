import { runningTime } from '@/basics/clock';
import { waitFor } from '@/basics/queue';
import type { ApiResponse } from '@/types/api';
import { hasWords, LATE_MS, notMadeBy, tellDoubt, unheardBy } from './doubt';
import { nextTry } from './nextTry';
import { failedForNow, succeeded, unanswered } from './outcome';
import { inQueue, type Wish, workOn } from './queues';

/** A value is sent until it is answered, but no longer than this. */
const PATIENCE_MS = 45_000;

/** The back end has done nothing, and says so. */
const isNotMade = (failure: ApiResponse) => failure.problem === 'NOT_BEGUN' || hasWords(failure);

const end = (wishes: Wish[], answer: ApiResponse) => {
  for (const { tell } of wishes) tell(answer);
};

/**
 * Sends the newest wish until one is set, which ends the older ones, too; after a refusal the one before counts
 * again. What was wished for meanwhile comes next.
 */
async function settle(wishes: Wish[]): Promise<void> {
  const late = setTimeout(tellDoubt, LATE_MS);
  const begunAt = runningTime();
  let failures = 0;
  let isSet = false;
  for (let newest = wishes.at(-1); newest && !isSet; newest = wishes.at(-1)) {
    const parts = wishes.map(({ part }) => part);
    const answer = await newest.send(parts).catch(() => unanswered);
    const place = wishes.indexOf(newest);
    const patience = begunAt + PATIENCE_MS - runningTime();
    isSet = succeeded(answer);
    if (isSet) end(wishes.splice(0, place + 1), answer);
    else if (!failedForNow(answer)) end(wishes.splice(place, 1), answer);
    else if (!failures && isNotMade(answer)) end(wishes.splice(0), notMadeBy(answer));
    else if (patience <= 0) end(wishes.splice(0), unheardBy(answer));
    else {
      failures += 1;
      await waitFor(nextTry(failures), patience);
    }
  }
  clearTimeout(late);
  if (wishes.length) await settle(wishes);
}

/**
 * Sets a part of one thing, or of several, such as the ticks of the cart's lines, until that is answered: twice does
 * no harm. `send` gets the part after those that were set just before.
 */
export function setPart<Part, Answer>(
  things: string[],
  part: Part,
  send: (parts: Part[]) => Promise<ApiResponse<Answer>>,
) {
  return new Promise<ApiResponse<Answer>>((resolve) => {
    const wish: Wish = {
      part,
      send: (parts) => send(parts as Part[]),
      tell: resolve as Wish['tell'],
    };
    const open = workOn(things)?.wishes;
    if (open?.length) {
      open.push(wish);
      return;
    }
    const wishes = [wish];
    inQueue(things, () => settle(wishes), wishes);
  });
}

/** Sets what has only one value, such as a heart. */
export const setValue = <Answer>(thing: string, send: () => Promise<ApiResponse<Answer>>) =>
  setPart([thing], null, send);
