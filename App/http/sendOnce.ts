import type { ApiResponse } from '@/types/api';
import { hasWords, notMadeBy, settling, tellDoubt } from './doubt';
import { nextTry } from './nextTry';
import { answered, failedForNow, isRefused, refused, succeeded } from './outcome';
import { haveChanged } from './subjects';
import { readToken } from './token';

interface Change<Held, Answer> {
  /** What it leaves at the back end: two changes that leave the same go one after the other. */
  trace: unknown;
  /** All that the shopper has chosen. The same again, while the first one is open, is the same change. */
  choice?: unknown;
  send: () => Promise<ApiResponse<Answer>>;
  /** Reads where the change shows. */
  read: () => Promise<ApiResponse<Held>>;
  /** What has to be known before, where a change is told only by comparing. */
  before?: () => Promise<ApiResponse<Held>>;
  /** The change's own answer if what the back end holds now shows that it was made. */
  find: (now: Held | undefined, before: Held | undefined) => Answer | undefined;
  /** It costs something or can't be undone, so it isn't called "not made" soon after a time-out. */
  isGrave?: boolean;
  /** Where the shopper can look: "Voucher Saya". */
  shownIn: string;
}

/** How many looks, each twice as late as the one before, tell that a change was not made. */
const looksFor = ({ problem, status }: ApiResponse, isGrave?: boolean) =>
  isGrave && (problem === 'TIMEOUT_ERROR' || status === 504) ? 6 : 2;

/** Looks until it is known whether a change was made whose answer is lost. */
async function lookFor<Held, Answer>(
  { read, find, isGrave, shownIn }: Change<Held, Answer>,
  sent: ApiResponse,
  before?: Held,
): Promise<ApiResponse<Answer>> {
  let misses = 0;
  for (let tries = 1; ; tries += 1) {
    const held = await read();
    if (isRefused(held))
      return refused(`Koneksi terputus sebelum ada jawaban. Silakan periksa ${shownIn}.`);
    const answer = succeeded(held) ? find(held.data?.data, before) : undefined;
    if (answer !== undefined) {
      haveChanged(sent.changes ?? []);
      return answered(answer);
    }
    if (succeeded(held)) misses += 1;
    if (misses === looksFor(sent, isGrave)) return notMadeBy(sent);
    if (tries === 1 && !hasWords(sent)) tellDoubt();
    await (succeeded(held) ? settling(2 ** (misses - 1)) : nextTry(tries));
  }
}

async function endOf<Held, Answer>(change: Change<Held, Answer>): Promise<ApiResponse<Answer>> {
  const before = await change.before?.();
  if (before && !succeeded(before)) return notMadeBy(before);
  const sent = await change.send();
  if (sent.problem === 'NOT_BEGUN') return notMadeBy(sent);
  return failedForNow(sent) ? lookFor(change, sent, before?.data?.data) : sent;
}

interface OpenChange {
  choice: string | false;
  end: Promise<ApiResponse<unknown>>;
}

/** Changes whose end isn't known yet, by their traces. */
const open = new Map<string, OpenChange>();

/**
 * Sends a change that adds, spends or files something, and resolves once it is known to be made or
 * not: never with a "maybe". After a lost answer, what the back end holds tells that.
 */
export async function sendOnce<Held, Answer>(
  change: Change<Held, Answer>,
): Promise<ApiResponse<Answer>> {
  const trace = JSON.stringify(change.trace);
  // Another customer's is never the same change.
  const choice = 'choice' in change && JSON.stringify([await readToken(), change.choice]);
  for (let earlier = open.get(trace); earlier; earlier = open.get(trace)) {
    const end = earlier.end as Promise<ApiResponse<Answer>>;
    if (choice && earlier.choice === choice) return end;
    await end;
  }
  const end = endOf(change).finally(() => open.delete(trace));
  open.set(trace, { choice, end });
  return end;
}
