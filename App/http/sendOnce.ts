import { monotonicNow, pause } from '@/basics/clock';
import type { ApiResponse } from '@/types/api';
import { customerSession } from './customerSession';
import { hasFailureText, notMadeBy, SETTLING_MS, tellUnsure, WORK_MS } from './lostAnswers';
import { nextTry } from './nextTry';
import { failedForNow, isRefused, refusalWith, succeeded, successWith } from './outcome';
import { inQueue } from './queues';
import { invalidateTags } from './tags';

/** Gets what `read` has read, and what `before` has. */
type Look<Data, Result> = (now: Data | undefined, before: Data | undefined) => Result;

/** `Data` is what the back end stores, as far as it shows whether the change was made. */
interface Change<Data, Answer> {
  /** What it changes at the back end: changes that share a name are sent one after the other. */
  names: string[];
  /**
   * What the shopper has chosen. While a change is under way, the same choice isn't sent again, but
   * gets its answer. For some minutes after a try without a success, a new try first checks whether
   * that change was made after all.
   */
  choice?: unknown;
  /** Gets the data that `before` has read. */
  send: (dataBefore: Data) => Promise<ApiResponse<Answer>>;
  /** Reads the data that shows whether the change was made, such as the list of vouchers. */
  read: () => Promise<ApiResponse<Data>>;
  /** Reads the same data before sending, if only a comparison shows that the change was made. */
  before?: () => Promise<ApiResponse<Data>>;
  /** Whether the data shows that the change was made. */
  isMade?: Look<Data, boolean | undefined>;
  /**
   * In place of `isMade`, where the app needs the change's answer: takes that from the data, or
   * returns undefined if the change wasn't made.
   */
  find?: Look<Data, Answer | undefined>;
  /** It costs something or can't be undone: the app checks longer before it says "not made". */
  isGrave?: boolean;
  /** Where the shopper can look: "Voucher Saya". */
  shownIn: string;
}

/** How long an attempt without a known success is remembered. */
const MEMORY_MS = 300_000;

/** A change that was sent, and may have been made. */
interface Attempt {
  answer: ApiResponse;
  /** When the answer came, or was lost. */
  at: number;
  /** The data that the change's own `before` has read. */
  before: unknown;
}

const runningChanges = new Map<string, Promise<ApiResponse<unknown>>>();
/** By the change's names: the last attempt without a known success. It may still succeed. */
const unconfirmedChanges = new Map<string, Attempt & { key: string }>();

customerSession.onEnd(() => {
  runningChanges.clear();
  unconfirmedChanges.clear();
});

/** How long after this answer, or the loss of it, the back end may still make the change. */
function patienceFor({ problem, status }: ApiResponse, isGrave?: boolean) {
  if (isGrave && (problem === 'TIMEOUT_ERROR' || status === 504)) return 8 * WORK_MS;
  // The back end has finished, but hasn't said clearly whether the change was made.
  const isOver = status === 200 && !problem;
  return !isOver && (isGrave || !status || status === 504) ? WORK_MS : SETTLING_MS;
}

/** Whether the back end can't make the change any more. */
const isPast = ({ answer, at }: Attempt, isGrave?: boolean) =>
  monotonicNow() - at >= patienceFor(answer, isGrave);

/** The change's answer, if the data that was read shows that it was made. */
function answerIn<Data, Answer>(
  { isMade, find }: Change<Data, Answer>,
  response: ApiResponse<Data>,
  { answer, before }: Attempt,
) {
  if (!succeeded(response)) return undefined;
  const data = [response.data?.data, before as Data | undefined] as const;
  const foundAnswer = isMade?.(...data) ? (null as Answer) : find?.(...data);
  if (foundAnswer === undefined) return undefined;
  invalidateTags(answer.invalidatesTags ?? []);
  return successWith(foundAnswer);
}

/** The response for a change if the app can't find out now whether it was made. */
const unknownOutcome = (shownIn: string) =>
  refusalWith(`Koneksi terputus sebelum ada jawaban. Silakan periksa ${shownIn}`);

/** After a lost answer, reads the data until it is known whether the change was made. */
async function findOutcome<Data, Answer>(
  change: Change<Data, Answer>,
  attempt: Attempt,
): Promise<ApiResponse<Answer>> {
  let failures = 0;
  for (let looks = 1; ; looks += 1) {
    const isLast = isPast(attempt, change.isGrave);
    const response = await change.read();
    // Without the data, nothing proves that the change wasn't made.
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
async function sendUnlessMade<Data, Answer>(
  change: Change<Data, Answer>,
  earlierAttempt: Attempt | undefined,
  onSent: (attempt: Attempt) => void,
): Promise<ApiResponse<Answer>> {
  const responseBefore = await change.before?.();
  if (responseBefore && !succeeded(responseBefore)) return notMadeBy(responseBefore);
  if (earlierAttempt) {
    const currentResponse = responseBefore ?? (await change.read());
    if (failedForNow(currentResponse)) return notMadeBy(currentResponse);
    const success = answerIn(change, currentResponse, earlierAttempt);
    if (success) return success;
    if (!isPast(earlierAttempt, change.isGrave)) return unknownOutcome(change.shownIn);
  }

  const answer = await change.send(responseBefore?.data?.data as Data);
  if (isRefused(answer)) return answer;
  // A gateway may also answer 503 after it has passed the change on to the back end.
  const mayHaveBegun = change.isGrave && answer.status === 503;
  if (answer.problem === 'NOT_BEGUN' && !mayHaveBegun) return notMadeBy(answer);
  const attempt = { answer, at: monotonicNow(), before: responseBefore?.data?.data };
  onSent(attempt);
  return succeeded(answer) ? answer : findOutcome(change, attempt);
}

/**
 * Sends a change that must not be made twice, such as a purchase, and resolves once it is known
 * whether it was made. After a lost answer, the app finds that out by `read`; if the back end
 * refuses that, the shopper is told where to look.
 */
export function sendOnce<Data, Answer>(
  change: Change<Data, Answer> & { find: unknown },
): Promise<ApiResponse<Answer>>;
export function sendOnce<Data, Answer>(
  change: Change<Data, Answer> & { isMade: unknown },
): Promise<ApiResponse<Answer | null>>;
export function sendOnce<Data, Answer>(change: Change<Data, Answer>): Promise<ApiResponse<Answer>> {
  const names = JSON.stringify(change.names);
  const key = 'choice' in change ? JSON.stringify([names, change.choice]) : undefined;
  const underWay = key && runningChanges.get(key);
  if (underWay) {
    // A shopper who taps again meanwhile is told why it takes so long.
    if (unconfirmedChanges.get(names)?.key === key) tellUnsure();
    return underWay as Promise<ApiResponse<Answer>>;
  }

  const isSameSession = customerSession.createCheck();
  const outcome = inQueue(change.names, async () => {
    const lastAttempt = unconfirmedChanges.get(names);
    const isSame = lastAttempt?.key === key && monotonicNow() - (lastAttempt?.at ?? 0) < MEMORY_MS;
    try {
      const response = await sendUnlessMade(change, isSame ? lastAttempt : undefined, (attempt) => {
        if (key && isSameSession()) unconfirmedChanges.set(names, { key, ...attempt });
      });
      if (succeeded(response) && isSameSession()) unconfirmedChanges.delete(names);
      return response;
    } finally {
      if (key && runningChanges.get(key) === outcome) runningChanges.delete(key);
    }
  });
  if (key) runningChanges.set(key, outcome);
  return outcome;
}
