import { runningTime } from '@/basics/clock';
import type { ApiResponse, Subject } from '@/types/api';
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
   * What the shopper has chosen. The same again is the same change while the first one is open, and
   * for some minutes after it was called "not made" but may still come.
   */
  choice?: unknown;
  send: () => Promise<ApiResponse<Answer>>;
  /** Reads where the change shows. */
  read: () => Promise<ApiResponse<Held>>;
  /** What has to be known before, where a change is told only by comparing. */
  before?: () => Promise<ApiResponse<Held>>;
  /** The change's own answer if what the back end holds now shows that it was made. */
  find: (now: Held | undefined, before: Held | undefined) => Answer | undefined;
  /** It costs something or can't be undone, so it isn't called "not made" soon. */
  isGrave?: boolean;
  /** It counts whoever has made it: no refusal is told for what another device has done already. */
  isAnybodys?: boolean;
  /** Where the shopper can look: "Voucher Saya". */
  shownIn: string;
}

/** How long the back end may show a change late. */
const MEMORY_MS = 300_000;

/** A change that was called "not made" but may still come. */
interface Missed {
  key: string;
  /** What the back end held before it. */
  before: unknown;
  at: number;
  changes: Subject[];
}

const open = new Map<string, Promise<ApiResponse<unknown>>>();
/** The last one of the same things. */
const missed = new Map<string, Missed>();

customerVisit.onEnd(() => {
  open.clear();
  missed.clear();
});

/** How long after a lost answer the back end may still make the change. */
function patienceFor({ problem, status }: ApiResponse, isGrave?: boolean) {
  if (isGrave && (problem === 'TIMEOUT_ERROR' || status === 504)) return 8 * WORK_MS;
  return isGrave || !status || status === 504 ? WORK_MS : SETTLING_MS;
}

/** The change's answer if what the back end holds shows that it was made. */
function answerIn<Held, Answer>(
  { find }: Change<Held, Answer>,
  held: ApiResponse<Held>,
  before?: Held,
) {
  const answer = succeeded(held) ? find(held.data?.data, before) : undefined;
  return answer === undefined ? undefined : answered(answer);
}

/** Looks until it is known whether a change was made whose answer is lost. */
async function lookFor<Held, Answer>(
  change: Change<Held, Answer>,
  sent: ApiResponse,
  before?: Held,
): Promise<ApiResponse<Answer>> {
  const brokenAt = runningTime();
  let failures = 0;
  for (let looks = 1; ; looks += 1) {
    const passed = runningTime() - brokenAt;
    const held = await change.read();
    if (isRefused(held))
      return refused(`Koneksi terputus sebelum ada jawaban. Silakan periksa ${change.shownIn}`);
    const made = answerIn(change, held, before);
    if (made) {
      haveChanged(sent.changes ?? []);
      return made;
    }
    if (succeeded(held) && passed >= patienceFor(sent, change.isGrave)) return notMadeBy(sent);
    if (looks === 1 && !hasWords(sent)) tellDoubt();
    failures = succeeded(held) ? 0 : failures + 1;
    await (failures ? nextTry(failures) : pause(Math.max(SETTLING_MS, passed)));
  }
}

/** How an earlier try has ended: made after all, or nobody can tell now. Nothing when it hasn't come. */
async function endOfEarlier<Held, Answer>(
  change: Change<Held, Answer>,
  earlier: Missed,
  known?: ApiResponse<Held>,
) {
  const held = known ?? (await change.read());
  if (failedForNow(held)) return notMadeBy(held);
  const made = answerIn(change, held, earlier.before as Held | undefined);
  if (made) haveChanged(earlier.changes);
  return made;
}

/**
 * Sends a change, unless an `earlier` try of the same one has come after all. `onMissed` hears of one that was
 * called "not made" but may still come.
 */
async function endOf<Held, Answer>(
  change: Change<Held, Answer>,
  earlier: Missed | undefined,
  onMissed: (missed: Omit<Missed, 'key'>) => void,
): Promise<ApiResponse<Answer>> {
  const held = await change.before?.();
  if (held && !succeeded(held)) return notMadeBy(held);
  const earlierEnd = earlier && (await endOfEarlier(change, earlier, held));
  if (earlierEnd) return earlierEnd;

  const before = held?.data?.data;
  const sent = await change.send();
  if (succeeded(sent)) return sent;
  if (isRefused(sent)) {
    // Another device may have done it already.
    const isMade = change.isAnybodys && answerIn(change, await change.read(), before);
    return isMade || sent;
  }
  // A gateway that has no time for the answer says the same as one that has none for the change.
  const mayHaveBegun = change.isGrave && sent.status === 503;
  if (sent.problem === 'NOT_BEGUN' && !mayHaveBegun) return notMadeBy(sent);
  const end = await lookFor(change, sent, before);
  if (!succeeded(end)) onMissed({ before, at: runningTime(), changes: sent.changes ?? [] });
  return end;
}

/**
 * Sends a change that adds, spends or files something, and resolves once it is known to be made or
 * not: never with a "maybe". After a lost answer, what the back end holds tells that.
 */
export function sendOnce<Held, Answer>(change: Change<Held, Answer>): Promise<ApiResponse<Answer>> {
  const things = JSON.stringify(change.names);
  const key = 'choice' in change ? JSON.stringify([things, change.choice]) : undefined;
  const same = key && open.get(key);
  if (same) return same as Promise<ApiResponse<Answer>>;

  const isSameVisit = customerVisit.begin();
  const end = inQueue(change.names, async () => {
    const last = missed.get(things);
    const isSame = key && last?.key === key && runningTime() - last.at < MEMORY_MS;
    try {
      const made = await endOf(change, isSame ? last : undefined, (now) => {
        if (key && isSameVisit()) missed.set(things, { key, ...now });
      });
      if (succeeded(made)) missed.delete(things);
      return made;
    } finally {
      if (key && open.get(key) === end) open.delete(key);
    }
  });
  if (key) open.set(key, end);
  return end;
}
