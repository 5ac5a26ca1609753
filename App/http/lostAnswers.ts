import { pause } from '@/basics/clock';
import { isBusy } from '@/basics/exchange';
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

/** For so long after a change or a sign-in, parts of the back end may still answer as before it. */
export const SETTLING_MS = 4000;

/** The back end may go on working on a change for so long once its connection has broken. */
export const WORK_MS = 15_000;

/** An answer that takes longer than this is late: the shopper can go on without it. */
export const LATE_MS = 8000;

/** The back end has failed, but has said why. */
export const hasFailureText = (failure: ApiResponse) => Boolean(failureText(failure, ''));

const listeners = createListeners<string>();

/** The listener gets a text for the shopper when nobody knows yet what became of a change. */
export const onUnsure = listeners.add;

let isTold = false;

/** One bad connection leaves many changes in doubt: the shopper hears of it only once. */
export function tellUnsure() {
  if (isTold) return;
  isTold = true;
  pause(LATE_MS).then(() => {
    isTold = false;
  });
  listeners.tell('Koneksi terganggu. Kami sedang memastikan apakah permintaan Anda tersimpan');
}

const reasonOf = ({ status }: ApiResponse) =>
  isBusy(status) ? 'Layanan kami sedang sibuk' : CONNECTION_FAILURE;

/** The response for a change that was not made, in the words of its failure if it had any. */
export const notMadeBy = (failure: ApiResponse): ApiResponse<never> =>
  failedForNow(failure)
    ? refusalWith(
        failureText(failure, `${reasonOf(failure)}, perubahan belum tersimpan. Silakan coba lagi`),
      )
    : failedBy(failure);

/** The response for a change that was tried for long, and that may have been made or not. */
export const unheardBy = (failure: ApiResponse): ApiResponse<never> =>
  refusalWith(`${reasonOf(failure)}. Silakan periksa apakah perubahan Anda tersimpan`);

/** The failure of a change that was not even sent, because `response` has failed before it. */
export const unsentBy = (response: ApiResponse): ApiResponse<never> =>
  failedForNow(response)
    ? { ...noAnswer, problem: 'NOT_BEGUN', data: notMadeBy(response).data }
    : failedBy(response);
