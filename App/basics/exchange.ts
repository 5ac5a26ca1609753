import type { ApiEnvelope, ApiResponse } from '@/types/api';
import { monotonicNow } from './clock';

const TIMEOUT_MS = 30_000;
/** How many bytes of a request, such as a photo, a weak signal takes in a millisecond. */
const SLOWEST_BYTES = 16;

/** The back end has no time now; it doesn't say no. */
export const isBusy = (status: number | null): boolean =>
  status !== null && [425, 429, 503].includes(status);

const problemOf = ({ ok, status }: Response) => {
  if (ok) return null;
  if (isBusy(status)) return 'NOT_BEGUN';
  return status < 500 && status !== 408 ? 'CLIENT_ERROR' : 'SERVER_ERROR';
};

interface HttpRequest {
  method: string;
  address: string;
  headers?: Record<string, string>;
  body?: unknown;
  /** Browsers finish it even when the page is closed; the body may then have 64 kB. */
  keepalive?: boolean;
  /** Only the status of the answer counts, whatever text comes with it. */
  isOneWay?: boolean;
}

/** Throws for a success status with other text than a record, such as a hotspot's sign-in page. */
async function readBody<Data>(answer: Response): Promise<ApiEnvelope<Data> | null> {
  const text = await answer.text();
  try {
    const body = text ? JSON.parse(text) : null;
    if (typeof body !== 'object') throw new TypeError('The answer is no record');
    return body;
  } catch (error) {
    if (answer.ok) throw error;
    return null;
  }
}

/** One HTTP exchange with a JSON service. Whatever happens, it resolves. */
export async function exchange<Data>(request: HttpRequest): Promise<ApiResponse<Data>> {
  const timeout = new AbortController();
  const body = request.body === undefined ? undefined : JSON.stringify(request.body);
  const patience = TIMEOUT_MS + (body?.length ?? 0) / SLOWEST_BYTES;
  const timer = setTimeout(() => timeout.abort(), patience);
  const begunAt = monotonicNow();
  // An Android phone gives up a moment earlier, by itself.
  const isLate = () => timeout.signal.aborted || monotonicNow() - begunAt > patience * 0.9;
  try {
    const answer = await fetch(request.address, {
      method: request.method,
      headers: {
        accept: 'application/json',
        ...(body !== undefined && { 'content-type': 'application/json' }),
        ...request.headers,
      },
      body,
      keepalive: request.keepalive,
      signal: timeout.signal,
      credentials: 'omit',
      // A browser that may cache the answer holds back equal requests until it has come.
      cache: 'no-store',
    });
    const data = request.isOneWay ? null : await readBody<Data>(answer);
    return {
      ok: answer.ok,
      problem: problemOf(answer),
      data,
      status: answer.status,
      headers: Object.fromEntries(answer.headers.entries()),
    };
  } catch {
    return {
      ok: false,
      problem: isLate() ? 'TIMEOUT_ERROR' : 'NETWORK_ERROR',
      data: null,
      status: null,
      headers: {},
    };
  } finally {
    clearTimeout(timer);
  }
}
