/*
 * Sends one JSON request and turns each outcome into an `ApiResponse`. An HTTP answer keeps its
 * status, even a failing one; a timeout, a lost network or an unreadable success ends in the
 * catch, with a null status. Either way `connection` is told whether the service was reached.
 */
import type { ApiEnvelope, ApiResponse } from '@/types/api';
import { connection } from './connection';
import { checkSession } from './session';

const TIMEOUT_MS = 30_000;

export interface Exchange {
  method: string;
  address: string;
  headers?: Record<string, string>;
  body?: unknown;
}

/** Throws for a success status with other text than JSON, such as a hotspot's sign-in page. */
async function readBody<Data>(answer: Response): Promise<ApiEnvelope<Data> | null> {
  const text = await answer.text();
  try {
    return text ? JSON.parse(text) : null;
  } catch (error) {
    // A 502 with an HTML page still gives SERVER_ERROR with its status and null data; a 200 with
    // one is thrown on to `exchange`, which makes it NETWORK_ERROR.
    if (answer.ok) throw error;
    return null;
  }
}

/** One HTTP exchange with a JSON service. Whatever happens, it resolves. */
export async function exchange<Data>(request: Exchange): Promise<ApiResponse<Data>> {
  const timeout = new AbortController();
  // Runs until the body is read, so a body that stalls is aborted too.
  const timer = setTimeout(() => timeout.abort(), TIMEOUT_MS);
  try {
    const answer = await fetch(request.address, {
      method: request.method,
      headers: {
        accept: 'application/json',
        ...(request.body !== undefined && { 'content-type': 'application/json' }),
        ...request.headers,
      },
      body: request.body === undefined ? undefined : JSON.stringify(request.body),
      signal: timeout.signal,
    });
    const data = await readBody<Data>(answer);
    // Has to follow the reading of the body: a sign-in page must not count as a connection, while
    // a 500 does.
    connection.report(true);
    const response: ApiResponse<Data> = {
      ok: answer.ok,
      problem: answer.ok ? null : answer.status < 500 ? 'CLIENT_ERROR' : 'SERVER_ERROR',
      data,
      status: answer.status,
      headers: Object.fromEntries(answer.headers.entries()),
    };
    checkSession(response, request.headers);
    return response;
  } catch {
    connection.report(false);
    return {
      ok: false,
      problem: timeout.signal.aborted ? 'TIMEOUT_ERROR' : 'NETWORK_ERROR',
      data: null,
      status: null,
      headers: {},
    };
  } finally {
    clearTimeout(timer);
  }
}
