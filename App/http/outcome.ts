import { isOverloaded } from '@/basics/exchange';
import type { ApiResponse, Tag } from '@/types/api';

export const CONNECTION_FAILURE = 'Terjadi kesalahan koneksi';
export const GENERAL_FAILURE = 'Terjadi kesalahan, ulangi beberapa saat lagi';
const BUSY = 'Layanan kami sedang sibuk, ulangi beberapa saat lagi';

const isSet = (value: unknown): boolean =>
  typeof value === 'object' && value !== null ? Object.keys(value).length > 0 : Boolean(value);

const textOf = (value: unknown): string | undefined => {
  if (typeof value === 'string') return value || undefined;
  return value && typeof value === 'object' && 'message' in value
    ? textOf(value.message)
    : undefined;
};

/** Whether the back end answered with a success status, and without an error in the body. */
export const succeeded = ({ ok, data }: ApiResponse): boolean =>
  ok && !isSet(data?.error) && !isSet(data?.errors);

/** Whether the back end has refused the request, or has no such data. */
export const isRefused = (response: ApiResponse): boolean =>
  !succeeded(response) &&
  (response.ok || response.problem === 'CLIENT_ERROR' || response.problem === 'NOT_FOUND');

/** Whether a retry may succeed. After such a failure, it is unknown whether a change was made. */
export const failedForNow = (response: ApiResponse): boolean =>
  !succeeded(response) && !isRefused(response);

const ownTexts: { [Problem in NonNullable<ApiResponse['problem']>]?: string } = {
  NOT_FOUND: 'Data tidak ditemukan',
  UNREADABLE: GENERAL_FAILURE,
};

const reasonOf = ({ data }: ApiResponse): string | undefined =>
  textOf(data?.message) ?? textOf(data?.errors) ?? textOf(data?.error);

const INDONESIAN =
  /\b(akan|anda|atau|belum|beberapa|coba|dalam|dapat|gagal|habis|hanya|harus|ini|kami|kosong|lagi|maaf|mohon|nanti|pilih|salah|sedang|silah?kan|sudah|telah|terlalu|tidak|tunggu|untuk|yang)\b/i;

/**
 * Drops the body of a gateway that answers for a failing service, such as "Too Many Requests": the
 * shop's own reasons are in Indonesian.
 */
export const withoutGateway = (response: ApiResponse): ApiResponse =>
  isRefused(response) || INDONESIAN.test(reasonOf(response) ?? '')
    ? response
    : { ...response, data: null };

const usualText = ({ status, problem }: ApiResponse): string =>
  isOverloaded(status) ? BUSY : ((problem && ownTexts[problem]) ?? CONNECTION_FAILURE);

/** Why a request failed, in words for the shopper. */
export const failureText = (response: ApiResponse, defaultText = usualText(response)): string =>
  reasonOf(response) ?? defaultText;

/** Why a request failed, or null when it has done what it was asked. */
export const failureOf = (response: ApiResponse, defaultText?: string): string | null =>
  succeeded(response) ? null : failureText(response, defaultText);

/** A success that needs no request. Invalidating one of its `providesTags` makes it stale. */
export const successWith = <Answer>(data: Answer, providesTags?: Tag[]): ApiResponse<Answer> => ({
  ok: true,
  problem: null,
  data: { error: null, data },
  status: null,
  headers: {},
  providesTags,
});

export const noAnswer: ApiResponse<never> = {
  ok: false,
  problem: null,
  data: null,
  status: null,
  headers: {},
};

/**
 * What a function returns if this `response` keeps it from going on: the same failure, without the
 * data that may come with it. A success without the needed data becomes a failure without a text.
 */
export const failedBy = (response: ApiResponse): ApiResponse<never> => ({
  ...response,
  data: succeeded(response) ? null : response.data && { ...response.data, data: undefined },
  ok: response.ok && !succeeded(response),
});

/** A refusal that needs no request. */
export const refusalWith = (message: string): ApiResponse<never> => ({
  ...noAnswer,
  problem: 'CLIENT_ERROR',
  data: { message },
});
