import { runningTime } from '@/basics/clock';
import type { ApiResponse } from '@/types/api';
import { hasWords, notMadeBy, pause, SETTLING_MS, tellDoubt, WORK_MS } from './doubt';
import { nextTry } from './nextTry';
import { answered, failedForNow, isRefused, refused, succeeded } from './outcome';
import { inQueue } from './queues';
import { haveChanged } from './subjects';
import { customerVisit } from './visit';

interface Change<Held, Answer> {
  /** What it touches at the back end: changes that share one of these go one after the other. */
  names: string[];
  /**
   * What the shopper has chosen. The same again is the same change while the first one is open, and for some
   * minutes after it if nobody has heard that it was made.
   */
  choice?: unknown;
  /** Gets what `before` has found. */
  send: (held: Held) => Promise<ApiResponse<Answer>>;
  /** Reads where the change shows. */
  read: () => Promise<ApiResponse<Held>>;
  /** What has to be known before, where a change is told only by comparing. */
  before?: () => Promise<ApiResponse<Held>>;
  /** The change's own answer if what the back end holds now shows that it was made. */
  find: (now: Held | undefined, before: Held | undefined) => Answer | undefined;
  /** It costs something or can't be undone, so it isn't called "not made" soon. */
  isGrave?: boolean;
  /** Where the shopper can look: "Voucher Saya". */
  shownIn: string;
}

/** How long a change is remembered that nobody has heard to be made. */
const MEMORY_MS = 300_000;

/** A change that was sent, and may have been made. */
interface Sent {
  answer: ApiResponse;
  /** When that came, or was lost. */
  at: number;
  /** What the back end held before. */
  before: unknown;
}

const open = new Map<string, Promise<ApiResponse<unknown>>>();
/** The last change of the same things, if its shopper has heard of no success. It may still come. */
const unheard = new Map<string, Sent & { key: string }>();

customerVisit.onEnd(() => {
  open.clear();
  unheard.clear();
});

/** How long after a lost answer the back end may still make the change. */
function patienceFor({ problem, status }: ApiResponse, isGrave?: boolean) {
  if (isGrave && (problem === 'TIMEOUT_ERROR' || status === 504)) return 8 * WORK_MS;
  // The back end has finished, and has only not said clearly whether it was made.
  const isOver = status === 200 && !problem;
  return !isOver && (isGrave || !status || status === 504) ? WORK_MS : SETTLING_MS;
}

/** Whether the back end can't make the change any more. */
const isPast = ({ answer, at }: Sent, isGrave?: boolean) =>
  runningTime() - at >= patienceFor(answer, isGrave);

/** The change's answer if what the back end holds shows that it was made. */
function answerIn<Held, Answer>(
  { find }: Change<Held, Answer>,
  held: ApiResponse<Held>,
  { answer, before }: Sent,
) {
  const made = succeeded(held) ? find(held.data?.data, before as Held | undefined) : undefined;
  if (made === undefined) return undefined;
  haveChanged(answer.changes ?? []);
  return answered(made);
}

/** The end of a change of which nobody can tell now whether it was made. */
const untold = (shownIn: string) =>
  refused(`Koneksi terputus sebelum ada jawaban. Silakan periksa ${shownIn}`);

/** Looks until it is known whether a change was made whose answer is lost. */
async function lookFor<Held, Answer>(
  change: Change<Held, Answer>,
  sent: Sent,
): Promise<ApiResponse<Answer>> {
  let failures = 0;
  for (let looks = 1; ; looks += 1) {
    const isLast = isPast(sent, change.isGrave);
    const held = await change.read();
    // Where nothing is found, it may be the wrong place.
    if (isRefused(held) || held.status === 404) return untold(change.shownIn);
    const made = answerIn(change, held, sent);
    if (made) return made;
    if (succeeded(held) && isLast) return notMadeBy(sent.answer);
    if (looks === 1 && !hasWords(sent.answer)) tellDoubt();
    failures = succeeded(held) ? 0 : failures + 1;
    await (failures ? nextTry(failures) : pause(Math.max(SETTLING_MS, runningTime() - sent.at)));
  }
}

/** Sends a change, unless an `earlier` try of the same one has come after all. `onSent` hears what may have been made. */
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
    if (!isPast(earlier, change.isGrave)) return untold(change.shownIn);
  }

  const answer = await change.send(held?.data?.data as Held);
  if (isRefused(answer)) return answer;
  // A gateway that has no time for the answer says the same as one that has none for the change.
  const mayHaveBegun = change.isGrave && answer.status === 503;
  if (answer.problem === 'NOT_BEGUN' && !mayHaveBegun) return notMadeBy(answer);
  const sent = { answer, at: runningTime(), before: held?.data?.data };
  onSent(sent);
  return succeeded(answer) ? answer : lookFor(change, sent);
}

/**
 * Sends a change that adds, spends or files something, and resolves once it is known to be made or
 * not: never with a "maybe". After a lost answer, what the back end holds tells that.
 */
export function sendOnce<Held, Answer>(change: Change<Held, Answer>): Promise<ApiResponse<Answer>> {
  const names = JSON.stringify(change.names);
  const key = 'choice' in change ? JSON.stringify([names, change.choice]) : undefined;
  const same = key && open.get(key);
  if (same) {
    // Whoever comes back and tries again hears why that takes so long.
    if (unheard.get(names)?.key === key) tellDoubt();
    return same as Promise<ApiResponse<Answer>>;
  }

  const isSameVisit = customerVisit.begin();
  const end = inQueue(change.names, async () => {
    const last = unheard.get(names);
    const isSame = last?.key === key && runningTime() - (last?.at ?? 0) < MEMORY_MS;
    try {
      const response = await endOf(change, isSame ? last : undefined, (sent) => {
        if (key && isSameVisit()) unheard.set(names, { key, ...sent });
      });
      if (succeeded(response) && isSameVisit()) unheard.delete(names);
      return response;
    } finally {
      if (key && open.get(key) === end) open.delete(key);
    }
  });
  if (key) open.set(key, end);
  return end;
}
