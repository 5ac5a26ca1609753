import { monotonicNow } from '@/basics/clock';
import { waitFor } from '@/basics/queue';
import type { ApiResponse } from '@/types/api';
import { hasFailureText, LATE_MS, notMadeBy, tellUnsure, unheardBy } from './lostAnswers';
import { nextTry } from './nextTry';
import { failedForNow, succeeded, unanswered } from './outcome';
import { inQueue, type PendingValue, workOn } from './queues';

/** A value is sent until it is answered, but no longer than this. */
const PATIENCE_MS = 45_000;

/** Nothing was changed: the request never began, or the back end says why it failed. */
const isNotMade = (failure: ApiResponse) =>
  failure.problem === 'NOT_BEGUN' || hasFailureText(failure);

const answerAll = (pending: PendingValue[], answer: ApiResponse) => {
  for (const { tell } of pending) tell(answer);
};

/**
 * Sends the newest value until it is set, which ends the older ones, too; after a refusal it sends
 * the one before. Values that have come meanwhile are next.
 */
async function settle(pending: PendingValue[]): Promise<void> {
  const late = setTimeout(tellUnsure, LATE_MS);
  const begunAt = monotonicNow();
  let failures = 0;
  let isSet = false;
  for (let newest = pending.at(-1); newest && !isSet; newest = pending.at(-1)) {
    const parts = pending.map(({ part }) => part);
    const answer = await newest.send(parts).catch(() => unanswered);
    const place = pending.indexOf(newest);
    const patience = begunAt + PATIENCE_MS - monotonicNow();
    isSet = succeeded(answer);
    if (isSet) answerAll(pending.splice(0, place + 1), answer);
    else if (!failedForNow(answer)) answerAll(pending.splice(place, 1), answer);
    else if (!failures && isNotMade(answer)) answerAll(pending.splice(0), notMadeBy(answer));
    else if (patience <= 0) answerAll(pending.splice(0), unheardBy(answer));
    else {
      failures += 1;
      await waitFor(nextTry(failures), patience);
    }
  }
  clearTimeout(late);
  if (pending.length) await settle(pending);
}

/**
 * For a shopper's change that does no harm when it is made twice. Sets a part of one thing, or of
 * several, such as the ticks of the cart's lines, and repeats that until it is answered, or until
 * `PATIENCE_MS` are over. `send` gets all unanswered parts, the newest last.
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
    const open = workOn(things)?.pending;
    if (open?.length) {
      open.push(value);
      return;
    }
    const pending = [value];
    inQueue(things, () => settle(pending), pending);
  });
}

/** Sets what has only one value, such as a heart. */
export const retryIdempotent = <Answer>(thing: string, send: () => Promise<ApiResponse<Answer>>) =>
  retryIdempotentPart([thing], null, send);
