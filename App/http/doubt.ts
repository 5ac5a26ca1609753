import { isBusy } from '@/basics/exchange';
import { createListeners } from '@/basics/listeners';
import type { ApiResponse } from '@/types/api';
import {
  CONNECTION_FAILURE,
  failedBy,
  failedForNow,
  failureText,
  refused,
  unanswered,
} from './outcome';

/** So long after a change or a sign-in, parts of the back end may not know of it yet. */
export const SETTLING_MS = 4000;

/** The back end may go on working on a change for so long once its connection has broken. */
export const WORK_MS = 15_000;

/** Nobody waits longer than this for the answer to another change. */
export const LATE_MS = 8000;

export const pause = (ms: number) =>
  new Promise<void>((resolve) => {
    setTimeout(resolve, Math.max(0, ms));
  });

/** The back end has failed, but has said why. */
export const hasWords = (failure: ApiResponse) => Boolean(failureText(failure, ''));

const listeners = createListeners<string>();

/** Tells, in words for the shopper, that nobody knows yet what became of a change. */
export const onDoubt = listeners.add;

let isTold = false;

/** One bad connection leaves many changes in doubt, and is told once. */
export function tellDoubt() {
  if (isTold) return;
  isTold = true;
  pause(LATE_MS).then(() => {
    isTold = false;
  });
  listeners.tell('Koneksi terganggu. Kami sedang memastikan apakah permintaan Anda tersimpan');
}

const reasonOf = ({ status }: ApiResponse) =>
  isBusy(status) ? 'Layanan kami sedang sibuk' : CONNECTION_FAILURE;

/** The end of a change that was not made, in the words of its failure if it had any. */
export const notMadeBy = (failure: ApiResponse): ApiResponse<never> =>
  failedForNow(failure)
    ? refused(
        failureText(failure, `${reasonOf(failure)}, perubahan belum tersimpan. Silakan coba lagi`),
      )
    : failedBy(failure);

/** The end of a change that was tried for long, and of which nobody knows whether it was made. */
export const unheardBy = (failure: ApiResponse): ApiResponse<never> =>
  refused(`${reasonOf(failure)}. Silakan periksa apakah perubahan Anda tersimpan`);

/** The failure of a change that was not even sent, because `response` has failed before it. */
export const unsentBy = (response: ApiResponse): ApiResponse<never> =>
  failedForNow(response)
    ? { ...unanswered, problem: 'NOT_BEGUN', data: notMadeBy(response).data }
    : failedBy(response);
