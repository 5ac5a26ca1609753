import { pause } from '@/basics/clock';
import { isOverloaded } from '@/basics/exchange';
import { createListeners } from '@/basics/listeners';
import type { ApiResponse } from '@/types/api';
import {
  CONNECTION_FAILURE,
  failedBy,
  failedForNow,
  failureText,
  noAnswer,
  refusalWith,
} from './outcome';

/** How long after a change or a sign-in parts of the back end may still answer as before it. */
export const SETTLING_MS = 4000;

/** How long the back end may go on working on a change after the connection has broken. */
export const WORK_MS = 15_000;

/** An answer that takes longer than this is late: the shopper isn't kept waiting for it. */
export const LATE_MS = 8000;

/** Whether the back end has said why it failed. */
export const hasFailureText = (failure: ApiResponse) => Boolean(failureText(failure, ''));

const listeners = createListeners<string>();

/** Calls the listener with a text for the shopper while it is unknown whether a change was made. */
export const onUnsure = listeners.add;

let isTold = false;

/** A bad connection leaves many changes in doubt at once: the shopper is told only once. */
export function tellUnsure() {
  if (isTold) return;
  isTold = true;
  pause(LATE_MS).then(() => {
    isTold = false;
  });
  listeners.notify('Koneksi terganggu. Kami sedang memastikan apakah permintaan Anda tersimpan');
}

const reasonOf = ({ status }: ApiResponse) =>
  isOverloaded(status) ? 'Layanan kami sedang sibuk' : CONNECTION_FAILURE;

/** The response for a change that was not made, with the back end's own reason if it gave one. */
export const notMadeBy = (failure: ApiResponse): ApiResponse<never> =>
  failedForNow(failure)
    ? refusalWith(
        failureText(failure, `${reasonOf(failure)}, perubahan belum tersimpan. Silakan coba lagi`),
      )
    : failedBy(failure);

/** The response for a change whose last try ended in `failure`, and that may have been made. */
export const unknownAfter = (failure: ApiResponse): ApiResponse<never> =>
  refusalWith(`${reasonOf(failure)}. Silakan periksa apakah perubahan Anda tersimpan`);

/** The response for a change that was never sent, because the request before it failed. */
export const unsentBy = (response: ApiResponse): ApiResponse<never> =>
  failedForNow(response)
    ? { ...noAnswer, problem: 'NOT_BEGUN', data: notMadeBy(response).data }
    : failedBy(response);
