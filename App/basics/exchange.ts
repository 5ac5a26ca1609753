import type { ApiEnvelope, ApiResponse } from '@/types/api';
import { monotonicNow } from './clock';

const TIMEOUT_MS = 30_000;
/** How many bytes of a request, such as a photo, a weak signal sends in a millisecond. */
const SLOWEST_BYTES_PER_MS = 16;

/** Whether the service is overloaded; this is no refusal. */
export const isOverloaded = (status: number | null): boolean =>
  status !== null && [425, 429, 503].includes(status);

const problemOf = ({ ok, status }: Response) => {
  if (ok) return null;
  if (isOverloaded(status)) return 'NOT_BEGUN';
  return status < 500 && status !== 408 ? 'CLIENT_ERROR' : 'SERVER_ERROR';
};

interface HttpRequest {
  method: string;
  address: string;
  headers?: Record<string, string>;
  body?: unknown;
  /** Browsers finish the request even if the page is closed; its body may have 64 kB at most. */
  keepalive?: boolean;
  /** Ignores the answer's body: only its status counts. */
  isOneWay?: boolean;
}

/**
 * Returns null for an empty body. Throws if a successful answer contains anything but a JSON
 * object, such as the sign-in page of a hotspot.
 */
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

/** Sends one HTTP request to a JSON service. It never rejects: a failure is a response, too. */
export async function exchange<Data>(request: HttpRequest): Promise<ApiResponse<Data>> {
  const timeout = new AbortController();
  const body = request.body === undefined ? undefined : JSON.stringify(request.body);
  const patience = TIMEOUT_MS + (body?.length ?? 0) / SLOWEST_BYTES_PER_MS;
  const timer = setTimeout(() => timeout.abort(), patience);
  const begunAt = monotonicNow();
  // Android ends a request by itself a moment before the timeout.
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
      // If they may cache the answer, browsers delay an equal request until the first one is
      // answered.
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
