import type { ApiResponse } from '@/types/api';
import { answered, failedBy, isRefused, refused, succeeded } from './outcome';

const LOST = 'Koneksi terputus sebelum ada jawaban.';
const MAYBE_DONE = `${LOST} Perubahan Anda mungkin sudah tersimpan.`;

/** For a change that no request can show, such as a password: `hint` tells how to find out. */
export const orHint = <Answer>(response: ApiResponse<Answer>, hint: string): ApiResponse<Answer> =>
  succeeded(response) || isRefused(response)
    ? response
    : { ...response, data: { message: `${LOST} ${hint}` } };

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

const open = new Map<string, Look<unknown>>();

/**
 * Sends a change, and never a second time while the first one may have been made. Where its answer
 * is lost, `look` asks the back end what it holds now: the change's own answer if it was made,
 * `notMade`, or a failure when that can't be told. Then the same change begins with another look.
 */
export async function sendOnce<Answer>(
  change: unknown,
  send: () => Promise<ApiResponse<Answer>>,
  look: Look<Answer>,
): Promise<ApiResponse<Answer>> {
  const name = JSON.stringify(change);
  const earlier = open.get(name) as Look<Answer> | undefined;
  const sent = earlier ? null : await send();
  if (sent && (succeeded(sent) || isRefused(sent))) return sent;
  const lookNow = earlier ?? look;
  const found = await lookNow();
  const isKnown = succeeded(found) || found === notMade;
  if (!isKnown) {
    open.set(name, lookNow);
    return { ...found, data: { message: MAYBE_DONE } };
  }
  open.delete(name);
  // The shopper has asked for it again, and it is safe to send.
  return earlier && found === notMade ? sendOnce(change, send, look) : found;
}

/** For the end of a session: the next customer's changes are new ones. */
export const forgetOpenChanges = () => open.clear();
