import type { Hono } from 'hono';
import { createApp } from './app';
import { DROPPED, type LoggedRequest, type Rule } from './control';
import type { SampleState } from './state';

/** Functions for the requests below `/__sample/`, which control a running sample back end. */
export function controlsOf(app: Pick<Hono, 'request'>) {
  const ask = async <Answer>(method: string, path: string, body?: unknown): Promise<Answer> => {
    const answer = await app.request(`/__sample/${path}`, {
      method,
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    return answer.json();
  };
  const rule = (newRule: Rule) => ask<Rule[]>('POST', 'rules', newRule);
  const nextChange = { method: 'POST', times: 1, isServed: true };
  return {
    requests: (after = 0) => ask<LoggedRequest[]>('GET', `requests?after=${after}`),
    rule,
    /** The back end makes the next change below a path, but its answer is lost. */
    lose: (path: string) => rule({ ...nextChange, path, drop: true }),
    /** The back end makes the next change below a path, but its answer is late. */
    delay: (path: string, delayMs: number) => rule({ ...nextChange, path, delayMs }),
    /** The rules whose `times` aren't used up yet. */
    unmet: async () => (await ask<Rule[]>('GET', 'rules')).filter(({ times }) => times),
    /** Ends all rules. */
    clearRules: () => ask<Rule[]>('DELETE', 'rules'),
    data: () => ask<SampleState>('GET', 'data'),
    patch: (data: object) => ask<SampleState>('PATCH', 'data', data),
    reset: () => ask<null>('POST', 'reset'),
  };
}

/** For tests: lets the sample back end answer this process's `fetch`, without a server. */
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
