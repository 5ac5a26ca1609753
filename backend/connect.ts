import type { Hono } from 'hono';
import { createApp } from './app';
import { DROPPED, type LoggedRequest, type Rule } from './control';
import type { SampleState } from './state';

/** The control side of a running sample back end, as calls. */
export function controlsOf(app: Pick<Hono, 'request'>) {
  const ask = async <Answer>(method: string, path: string, body?: unknown): Promise<Answer> => {
    const answer = await app.request(`/__sample/${path}`, {
      method,
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    return answer.json();
  };
  const rule = (given: Rule) => ask<Rule[]>('POST', 'rules', given);
  const next = { method: 'POST', times: 1, isServed: true };
  return {
    requests: (after = 0) => ask<LoggedRequest[]>('GET', `requests?after=${after}`),
    rule,
    /** The next change below a path is made, and nobody hears of it. */
    lose: (path: string) => rule({ ...next, path, drop: true }),
    /** The next change below a path is made, and its answer is late. */
    delay: (path: string, delayMs: number) => rule({ ...next, path, delayMs }),
    /** The rules that still wait for one of their `times`. */
    unmet: async () => (await ask<Rule[]>('GET', 'rules')).filter(({ times }) => times),
    /** Ends all rules. */
    relent: () => ask<Rule[]>('DELETE', 'rules'),
    data: () => ask<SampleState>('GET', 'data'),
    patch: (data: object) => ask<SampleState>('PATCH', 'data', data),
    reset: () => ask<null>('POST', 'reset'),
  };
}

/** Puts the sample back end behind this process's `fetch`, without a socket, for tests. */
export function connect(clock?: () => Date) {
  const app = createApp(clock);
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    const answer = await Promise.resolve(app.fetch(request));
    if (answer.headers.has(DROPPED)) throw new TypeError('Failed to fetch');
    return answer;
  };
  return controlsOf(app);
}
