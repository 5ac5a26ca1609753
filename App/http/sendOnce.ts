import { createListeners } from '@/basics/listeners';
import type { ApiResponse, Subject } from '@/types/api';
import { onNextTry } from './nextTry';
import { answered, failedBy, mayPass, refused, succeeded, unanswered } from './outcome';
import { concerns, haveChanged, onSeen } from './subjects';

const MAYBE_DONE = 'Koneksi terputus sebelum ada jawaban. Perubahan Anda mungkin sudah tersimpan.';
const ENDED_WELL = 'Permintaan Anda tadi ternyata berhasil.';
const ENDED_BADLY = 'Permintaan Anda tadi tidak berhasil. Silakan coba lagi.';

/** How long the back end may go on working on a change whose answer the app has stopped waiting for. */
const WORK_MS = 120_000;

type Look<Answer> = () => Promise<ApiResponse<Answer>>;

/** What `look` gives when the change was not made: it can be sent again. */
export const notMade = refused('Koneksi terputus, perubahan belum tersimpan. Silakan coba lagi.');

/** What `look` gives: `find` gets what the back end holds, and gives undefined if the change isn't there. */
export function foundIn<Held, Answer>(
  held: ApiResponse<Held>,
  find: (data: Held | undefined) => Answer | undefined,
): ApiResponse<Answer> {
  if (!succeeded(held)) return failedBy(held);
  const answer = find(held.data?.data);
  return answer === undefined ? notMade : answered(answer);
}

/** `foundIn` for a change whose answer holds nothing. */
export const madeIn = <Held>(
  held: ApiResponse<Held>,
  isMade: (data: Held | undefined) => boolean,
) => foundIn(held, (data) => (isMade(data) ? null : undefined));

/** A change that was sent, and of which nobody knows whether it was made. */
interface OpenChange {
  look: Look<unknown>;
  /** Until then the back end may still make it. */
  workedOnUntil: number;
  changes: Subject[];
}

/** Those of this session. */
let open = new Map<string, OpenChange>();

/** For the end of a session: the next customer's changes are new ones. */
export const forgetOpenChanges = () => {
  open = new Map();
};

const maybeDone: ApiResponse<never> = { ...unanswered, data: { message: MAYBE_DONE } };

/** Why a change can't be sent now: `response` has failed. An earlier try may have made it, though. */
export const unsentBy = (change: unknown, response: ApiResponse): ApiResponse<never> =>
  open.has(JSON.stringify(change)) ? maybeDone : failedBy(response);

const endings = createListeners<string>();

/** Tells, in words for the shopper, how a change has ended after its sender had to leave that open. */
export const onLateEnd = endings.add;

/** How many looks are under way. */
let looks = 0;

/** What became of a change: its own answer, or `notMade`; undefined as long as nobody can tell. */
async function outcomeOf({ look, workedOnUntil }: OpenChange) {
  looks += 1;
  const found = await look().finally(() => {
    looks -= 1;
  });
  const isKnown = succeeded(found) || (found === notMade && Date.now() >= workedOnUntil);
  return isKnown ? found : undefined;
}

/**
 * Resolves when it is worth looking again: as for any request, and as soon as the app has been given
 * what the change alters. Whoever has seen that there means a new change with the next tap.
 */
const nextLook = (failures: number, { changes }: OpenChange) =>
  new Promise<void>((resolve) => {
    const begin = () => {
      stop();
      end();
      resolve();
    };
    const stop = onNextTry(failures, begin);
    // What a look is given would set off another one for ever.
    const end = onSeen((subjects) => {
      if (!looks && concerns(changes, subjects)) begin();
    });
  });

/** Looks until it is known how the change has ended, unless the shopper finds out before. */
async function follow(name: string, change: OpenChange) {
  const own = open;
  const isOpen = () => own === open && own.get(name) === change;
  for (let failures = 1; isOpen(); failures += 1) {
    await nextLook(failures, change);
    const outcome = isOpen() ? await outcomeOf(change) : undefined;
    if (!outcome || !isOpen()) continue;
    own.delete(name);
    haveChanged(change.changes);
    endings.tell(outcome === notMade ? ENDED_BADLY : ENDED_WELL);
  }
}

const openedBy = (
  { problem, status, changes = [] }: ApiResponse,
  look: Look<unknown>,
): OpenChange => {
  const isWorkedOn = problem === 'TIMEOUT_ERROR' || status === 504;
  return { look, changes, workedOnUntil: isWorkedOn ? Date.now() + WORK_MS : 0 };
};

/**
 * Sends a change, and never a second time while the first one may have been made. Where its answer
 * is lost, `look` asks the back end what it holds now: the change's own answer if it was made,
 * `notMade`, or a failure when that can't be told. Then the app goes on looking by itself, and until
 * it knows, the same change again is only a question how the first one has ended.
 */
export async function sendOnce<Answer>(
  change: unknown,
  send: () => Promise<ApiResponse<Answer>>,
  look: Look<Answer>,
): Promise<ApiResponse<Answer>> {
  const name = JSON.stringify(change);
  const own = open;
  const earlier = own.get(name);
  const sent = earlier ? unanswered : await send();
  if (!mayPass(sent)) return sent;
  // Whoever asks now is told how it ended, and nobody else.
  const current = earlier ? { ...earlier } : openedBy(sent, look);
  own.set(name, current);
  const outcome = (await outcomeOf(current)) as ApiResponse<Answer> | undefined;
  if (!outcome) {
    follow(name, current);
    return maybeDone;
  }
  own.delete(name);
  // The shopper has asked for it again, and it is safe to send.
  return earlier && outcome === notMade ? sendOnce(change, send, look) : outcome;
}
