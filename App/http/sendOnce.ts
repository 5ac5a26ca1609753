import { monotonicNow, pause } from '@/basics/clock';
import type { ApiResponse } from '@/types/api';
import { customerSession } from './customerSession';
import { hasFailureText, notMadeBy, SETTLING_MS, tellUnsure, WORK_MS } from './lostAnswers';
import { nextTry } from './nextTry';
import { failedForNow, isRefused, refusalWith, succeeded, successWith } from './outcome';
import { inQueue } from './queues';
import { invalidateTags } from './tags';

interface Change<Held, Answer> {
  /** What it touches at the back end: changes that share one of these go one after the other. */
  names: string[];
  /**
   * What the shopper has chosen. The same choice sent again joins the change that is under way. For
   * some minutes after a try without a success, the app first looks whether it was made after all.
   */
  choice?: unknown;
  /** Gets what `before` has found. */
  send: (held: Held) => Promise<ApiResponse<Answer>>;
  /** Reads what shows that the change was made, such as the list of vouchers. */
  read: () => Promise<ApiResponse<Held>>;
  /** Reads the same before sending, where only a comparison tells that the change was made. */
  before?: () => Promise<ApiResponse<Held>>;
  /** Gives the change's own answer if `now` shows that it was made; else undefined. */
  find: (now: Held | undefined, before: Held | undefined) => Answer | undefined;
  /** It costs something or can't be undone: the app looks longer before it says "not made". */
  isGrave?: boolean;
  /** Where the shopper can look: "Voucher Saya". */
  shownIn: string;
}

/** How long a change without a known success is remembered. */
const MEMORY_MS = 300_000;

/** A change that was sent, and may have been made. */
interface Attempt {
  answer: ApiResponse;
  /** When the answer came, or was lost. */
  at: number;
  /** What the back end held before. */
  before: unknown;
}

const runningChanges = new Map<string, Promise<ApiResponse<unknown>>>();
/** By names: the last change, until its shopper hears of a success. It may still be made. */
const unconfirmedChanges = new Map<string, Attempt & { key: string }>();

customerSession.onEnd(() => {
  runningChanges.clear();
  unconfirmedChanges.clear();
});

/** How long after a lost answer the back end may still make the change. */
function patienceFor({ problem, status }: ApiResponse, isGrave?: boolean) {
  if (isGrave && (problem === 'TIMEOUT_ERROR' || status === 504)) return 8 * WORK_MS;
  // The back end has finished, but hasn't said clearly whether the change was made.
  const isOver = status === 200 && !problem;
  return !isOver && (isGrave || !status || status === 504) ? WORK_MS : SETTLING_MS;
}

/** Whether the back end can't make the change any more. */
const isPast = ({ answer, at }: Attempt, isGrave?: boolean) =>
  monotonicNow() - at >= patienceFor(answer, isGrave);

/** The change's answer if what the back end holds shows that it was made. */
function answerIn<Held, Answer>(
  { find }: Change<Held, Answer>,
  response: ApiResponse<Held>,
  { answer, before }: Attempt,
) {
  const foundAnswer = succeeded(response)
    ? find(response.data?.data, before as Held | undefined)
    : undefined;
  if (foundAnswer === undefined) return undefined;
  invalidateTags(answer.invalidatesTags ?? []);
  return successWith(foundAnswer);
}

/** The response for a change of which nobody can tell now whether it was made. */
const unknownOutcome = (shownIn: string) =>
  refusalWith(`Koneksi terputus sebelum ada jawaban. Silakan periksa ${shownIn}`);

/** After a lost answer, looks until it is known whether the change was made. */
async function lookFor<Held, Answer>(
  change: Change<Held, Answer>,
  attempt: Attempt,
): Promise<ApiResponse<Answer>> {
  let failures = 0;
  for (let looks = 1; ; looks += 1) {
    const isLast = isPast(attempt, change.isGrave);
    const response = await change.read();
    // This doesn't prove that it wasn't made: the app may have looked in the wrong place.
    if (isRefused(response) || response.status === 404) return unknownOutcome(change.shownIn);
    const success = answerIn(change, response, attempt);
    if (success) return success;
    if (succeeded(response) && isLast) return notMadeBy(attempt.answer);
    if (looks === 1 && !hasFailureText(attempt.answer)) tellUnsure();
    failures = succeeded(response) ? 0 : failures + 1;
    await (failures
      ? nextTry(failures)
      : pause(Math.max(SETTLING_MS, monotonicNow() - attempt.at)));
  }
}

/** Sends a change, unless the `earlierAttempt` has succeeded after all. */
async function endOf<Held, Answer>(
  change: Change<Held, Answer>,
  earlierAttempt: Attempt | undefined,
  onSent: (attempt: Attempt) => void,
): Promise<ApiResponse<Answer>> {
  const responseBefore = await change.before?.();
  if (responseBefore && !succeeded(responseBefore)) return notMadeBy(responseBefore);
  if (earlierAttempt) {
    const now = responseBefore ?? (await change.read());
    if (failedForNow(now)) return notMadeBy(now);
    const success = answerIn(change, now, earlierAttempt);
    if (success) return success;
    if (!isPast(earlierAttempt, change.isGrave)) return unknownOutcome(change.shownIn);
  }

  const answer = await change.send(responseBefore?.data?.data as Held);
  if (isRefused(answer)) return answer;
  // A gateway also says 503 when it has sent the change on, and only stops waiting for the answer.
  const mayHaveBegun = change.isGrave && answer.status === 503;
  if (answer.problem === 'NOT_BEGUN' && !mayHaveBegun) return notMadeBy(answer);
  const attempt = { answer, at: monotonicNow(), before: responseBefore?.data?.data };
  onSent(attempt);
  return succeeded(answer) ? answer : lookFor(change, attempt);
}

/**
 * Sends a change that must not be made twice, such as a purchase, and resolves once it is known
 * whether it was made. After a lost answer, the app looks at what the back end holds; if that is
 * refused, the shopper learns where to look.
 */
export function sendOnce<Held, Answer>(change: Change<Held, Answer>): Promise<ApiResponse<Answer>> {
  const names = JSON.stringify(change.names);
  const key = 'choice' in change ? JSON.stringify([names, change.choice]) : undefined;
  const underWay = key && runningChanges.get(key);
  if (underWay) {
    // A shopper who tries again meanwhile hears why it takes so long.
    if (unconfirmedChanges.get(names)?.key === key) tellUnsure();
    return underWay as Promise<ApiResponse<Answer>>;
  }

  const isSameSession = customerSession.createCheck();
  const end = inQueue(change.names, async () => {
    const lastAttempt = unconfirmedChanges.get(names);
    const isSame = lastAttempt?.key === key && monotonicNow() - (lastAttempt?.at ?? 0) < MEMORY_MS;
    try {
      const response = await endOf(change, isSame ? lastAttempt : undefined, (attempt) => {
        if (key && isSameSession()) unconfirmedChanges.set(names, { key, ...attempt });
      });
      if (succeeded(response) && isSameSession()) unconfirmedChanges.delete(names);
      return response;
    } finally {
      if (key && runningChanges.get(key) === end) runningChanges.delete(key);
    }
  });
  if (key) runningChanges.set(key, end);
  return end;
}
