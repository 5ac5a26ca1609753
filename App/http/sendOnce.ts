import { runningTime } from '@/basics/clock';
import type { ApiResponse } from '@/types/api';
import { hasWords, notMadeBy, pause, SETTLING_MS, tellDoubt } from './doubt';
import { nextTry } from './nextTry';
import { changesOf, isSetting, keepNewest, type SentOnce, WORK_MS } from './openChanges';
import { answered, failedForNow, isRefused, refused, succeeded } from './outcome';
import { haveChanged } from './subjects';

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
  /** Where the shopper can look: "Voucher Saya". */
  shownIn: string;
}

/** How long the back end may show a change late. */
const MEMORY_MS = 300_000;

/** How long after a lost answer the back end may still make the change. */
function patienceFor({ problem, status }: ApiResponse, isGrave?: boolean) {
  if (isGrave && (problem === 'TIMEOUT_ERROR' || status === 504)) return 8 * WORK_MS;
  return isGrave || !status || status === 504 ? WORK_MS : SETTLING_MS;
}

/** Looks until it is known whether a change was made whose answer is lost. */
async function lookFor<Held, Answer>(
  { read, find, isGrave, shownIn }: Change<Held, Answer>,
  sent: ApiResponse,
  before?: Held,
): Promise<ApiResponse<Answer>> {
  const brokenAt = runningTime();
  let failures = 0;
  for (let looks = 1; ; looks += 1) {
    const passed = runningTime() - brokenAt;
    const held = await read();
    if (isRefused(held))
      return refused(`Koneksi terputus sebelum ada jawaban. Silakan periksa ${shownIn}`);
    if (succeeded(held)) {
      const answer = find(held.data?.data, before);
      if (answer !== undefined) {
        haveChanged(sent.changes ?? []);
        return answered(answer);
      }
      if (passed >= patienceFor(sent, isGrave)) return notMadeBy(sent);
    }
    if (looks === 1 && !hasWords(sent)) tellDoubt();
    failures = succeeded(held) ? 0 : failures + 1;
    await (failures ? nextTry(failures) : pause(Math.max(SETTLING_MS, passed)));
  }
}

/** Sends a change, unless an earlier try of the same one has come after all. */
async function endOf<Held, Answer>(
  change: Change<Held, Answer>,
  own: SentOnce,
): Promise<ApiResponse<Answer>> {
  const { missed } = own;
  const held = await (change.before ?? (missed && change.read))?.();
  if (held && (change.before ? !succeeded(held) : failedForNow(held))) return notMadeBy(held);
  const before = held?.data?.data;
  const made =
    missed && held && succeeded(held)
      ? change.find(before, missed.before as Held | undefined)
      : undefined;
  own.missed = undefined;
  if (missed && made !== undefined) {
    haveChanged(missed.changes);
    return answered(made);
  }
  const sent = await change.send();
  if (!failedForNow(sent)) return sent;
  // A gateway that has no time for the answer says the same as one that has none for the change.
  const isUnsent = sent.problem === 'NOT_BEGUN' && !(change.isGrave && sent.status === 503);
  const end = isUnsent ? notMadeBy(sent) : await lookFor(change, sent, before);
  const { changes = [] } = sent;
  if (!succeeded(end)) own.missed = { before, at: runningTime(), changes };
  return end;
}

/**
 * Sends a change that adds, spends or files something, and resolves once it is known to be made or
 * not: never with a "maybe". After a lost answer, what the back end holds tells that.
 */
export function sendOnce<Held, Answer>(change: Change<Held, Answer>): Promise<ApiResponse<Answer>> {
  const { names } = change;
  const choice = 'choice' in change ? JSON.stringify([names, change.choice]) : undefined;
  const earlier = changesOf(names);
  const same = earlier.find(
    (each): each is SentOnce => !isSetting(each) && Boolean(choice) && each.choice === choice,
  );
  if (same?.isOpen) return same.end as Promise<ApiResponse<Answer>>;

  async function inOrder() {
    await Promise.all(earlier.map(({ isOver }) => isOver()));
    if (same?.missed && runningTime() - same.missed.at < MEMORY_MS) own.missed = same.missed;
    return endOf(change, own);
  }
  const end = inOrder().finally(() => {
    own.isOpen = false;
  });
  const own: SentOnce = { end, isOver: () => end.catch(() => {}), choice, isOpen: true };
  keepNewest(names, own);
  return end;
}
