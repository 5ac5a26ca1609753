import { monotonicNow, pause } from '@/basics/clock';
import type { ApiResponse } from '@/types/api';
import { customerSession } from './customerSession';
import { hasFailureText, notMadeBy, SETTLING_MS, tellUnsure, WORK_MS } from './lostAnswers';
import { nextTry } from './nextTry';
import { answered, failedForNow, isRefused, refused, succeeded } from './outcome';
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
interface Sent {
  answer: ApiResponse;
  /** When the answer came, or was lost. */
  at: number;
  /** What the back end held before. */
  before: unknown;
}

const running = new Map<string, Promise<ApiResponse<unknown>>>();
/** By names: the last change, until its shopper hears of a success. It may still be made. */
const unconfirmed = new Map<string, Sent & { key: string }>();

customerSession.onEnd(() => {
  running.clear();
  unconfirmed.clear();
});

/** How long after a lost answer the back end may still make the change. */
function patienceFor({ problem, status }: ApiResponse, isGrave?: boolean) {
  if (isGrave && (problem === 'TIMEOUT_ERROR' || status === 504)) return 8 * WORK_MS;
  // The back end has finished, but hasn't said clearly whether the change was made.
  const isOver = status === 200 && !problem;
  return !isOver && (isGrave || !status || status === 504) ? WORK_MS : SETTLING_MS;
}

/** Whether the back end can't make the change any more. */
const isPast = ({ answer, at }: Sent, isGrave?: boolean) =>
  monotonicNow() - at >= patienceFor(answer, isGrave);

/** The change's answer if what the back end holds shows that it was made. */
function answerIn<Held, Answer>(
  { find }: Change<Held, Answer>,
  held: ApiResponse<Held>,
  { answer, before }: Sent,
) {
  const made = succeeded(held) ? find(held.data?.data, before as Held | undefined) : undefined;
  if (made === undefined) return undefined;
  invalidateTags(answer.invalidatesTags ?? []);
  return answered(made);
}

/** The response for a change of which nobody can tell now whether it was made. */
const unknownOutcome = (shownIn: string) =>
  refused(`Koneksi terputus sebelum ada jawaban. Silakan periksa ${shownIn}`);

/** After a lost answer, looks until it is known whether the change was made. */
async function lookFor<Held, Answer>(
  change: Change<Held, Answer>,
  sent: Sent,
): Promise<ApiResponse<Answer>> {
  let failures = 0;
  for (let looks = 1; ; looks += 1) {
    const isLast = isPast(sent, change.isGrave);
    const held = await change.read();
    // This doesn't prove that it wasn't made: the app may have looked in the wrong place.
    if (isRefused(held) || held.status === 404) return unknownOutcome(change.shownIn);
    const made = answerIn(change, held, sent);
    if (made) return made;
    if (succeeded(held) && isLast) return notMadeBy(sent.answer);
    if (looks === 1 && !hasFailureText(sent.answer)) tellUnsure();
    failures = succeeded(held) ? 0 : failures + 1;
    await (failures ? nextTry(failures) : pause(Math.max(SETTLING_MS, monotonicNow() - sent.at)));
  }
}

/** Sends a change, unless an `earlier` try of it was made after all. */
async function endOf<Held, Answer>(
  change: Change<Held, Answer>,
  earlier: Sent | undefined,
  onSent: (sent: Sent) => void,
): Promise<ApiResponse<Answer>> {
  const held = await change.before?.();
  if (held && !succeeded(held)) return notMadeBy(held);
  if (earlier) {
    const now = held ?? (await change.read());
    if (failedForNow(now)) return notMadeBy(now);
    const made = answerIn(change, now, earlier);
    if (made) return made;
    if (!isPast(earlier, change.isGrave)) return unknownOutcome(change.shownIn);
  }

  const answer = await change.send(held?.data?.data as Held);
  if (isRefused(answer)) return answer;
  // A gateway also says 503 when it has sent the change on, and only stops waiting for the answer.
  const mayHaveBegun = change.isGrave && answer.status === 503;
  if (answer.problem === 'NOT_BEGUN' && !mayHaveBegun) return notMadeBy(answer);
  const sent = { answer, at: monotonicNow(), before: held?.data?.data };
  onSent(sent);
  return succeeded(answer) ? answer : lookFor(change, sent);
}

/**
 * Sends a change that must not be made twice, such as a purchase, and resolves once it is known
 * whether it was made. After a lost answer, the app looks at what the back end holds; if that is
 * refused, the shopper learns where to look.
 */
export function sendOnce<Held, Answer>(change: Change<Held, Answer>): Promise<ApiResponse<Answer>> {
  const names = JSON.stringify(change.names);
  const key = 'choice' in change ? JSON.stringify([names, change.choice]) : undefined;
  const underWay = key && running.get(key);
  if (underWay) {
    // A shopper who tries again meanwhile hears why it takes so long.
    if (unconfirmed.get(names)?.key === key) tellUnsure();
    return underWay as Promise<ApiResponse<Answer>>;
  }

  const isSameSession = customerSession.createCheck();
  const end = inQueue(change.names, async () => {
    const last = unconfirmed.get(names);
    const isSame = last?.key === key && monotonicNow() - (last?.at ?? 0) < MEMORY_MS;
    try {
      const response = await endOf(change, isSame ? last : undefined, (sent) => {
        if (key && isSameSession()) unconfirmed.set(names, { key, ...sent });
      });
      if (succeeded(response) && isSameSession()) unconfirmed.delete(names);
      return response;
    } finally {
      if (key && running.get(key) === end) running.delete(key);
    }
  });
  if (key) running.set(key, end);
  return end;
}
