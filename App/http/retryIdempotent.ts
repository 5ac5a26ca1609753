import { monotonicNow } from '@/basics/clock';
import { waitWithLimit } from '@/basics/queue';
import type { ApiResponse } from '@/types/api';
import { hasFailureText, LATE_MS, notMadeBy, tellUnsure, unknownAfter } from './lostAnswers';
import { nextTry } from './nextTry';
import { failedForNow, noAnswer, succeeded } from './outcome';
import { inQueue, jobOn, type PendingValue } from './queues';

/** How long a value is sent again while no answer comes. */
const PATIENCE_MS = 45_000;

/** Whether nothing was changed: the request never began, or the back end says why it failed. */
const isNotMade = (failure: ApiResponse) =>
  failure.problem === 'NOT_BEGUN' || hasFailureText(failure);

const answerAll = (values: PendingValue[], answer: ApiResponse) => {
  for (const { tell } of values) tell(answer);
};

/**
 * Sends the newest value until it is set; that answers for the older values, too. If it is refused,
 * the value before it is sent. Then come the values that were added meanwhile.
 */
async function settle(values: PendingValue[]): Promise<void> {
  const lateTimer = setTimeout(tellUnsure, LATE_MS);
  const begunAt = monotonicNow();
  let failures = 0;
  let isSet = false;
  for (let value = values.at(-1); value && !isSet; value = values.at(-1)) {
    const parts = values.map(({ part }) => part);
    const answer = await value.send(parts).catch(() => noAnswer);
    const index = values.indexOf(value);
    const patience = begunAt + PATIENCE_MS - monotonicNow();
    isSet = succeeded(answer);
    if (isSet) answerAll(values.splice(0, index + 1), answer);
    else if (!failedForNow(answer)) answerAll(values.splice(index, 1), answer);
    else if (!failures && isNotMade(answer)) answerAll(values.splice(0), notMadeBy(answer));
    else if (patience <= 0) answerAll(values.splice(0), unknownAfter(answer));
    else {
      failures += 1;
      await waitWithLimit(nextTry(failures), patience);
    }
  }
  clearTimeout(lateTimer);
  if (values.length) await settle(values);
}

/**
 * Sends a shopper's change that does no harm when it is made twice, such as the ticks of some lines
 * of the cart, and repeats it until it is answered or `PATIENCE_MS` are over. `send` gets this part
 * and all others of the same things that have no answer yet, the newest last.
 */
export function retryIdempotentPart<Part, Answer>(
  things: string[],
  part: Part,
  send: (parts: Part[]) => Promise<ApiResponse<Answer>>,
) {
  return new Promise<ApiResponse<Answer>>((resolve) => {
    const value: PendingValue = {
      part,
      send: (parts) => send(parts as Part[]),
      tell: resolve as PendingValue['tell'],
    };
    const openValues = jobOn(things)?.pending;
    if (openValues?.length) {
      openValues.push(value);
      return;
    }
    const values = [value];
    inQueue(things, () => settle(values), values);
  });
}

/** The same for a thing without parts, such as a heart. */
export const retryIdempotent = <Answer>(thing: string, send: () => Promise<ApiResponse<Answer>>) =>
  retryIdempotentPart([thing], null, send);
