import { createApp } from './app';
import { DROPPED } from './control';

/** Puts the sample back end behind this process's `fetch`, without a socket, for tests. */
export function connect(clock?: () => Date) {
  const app = createApp(clock);
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    const answer = await Promise.resolve(app.fetch(request));
    if (answer.headers.has(DROPPED)) throw new TypeError('Failed to fetch');
    return answer;
  };
  const ask = async (method: string, path: string, body?: unknown) => {
    const answer = await app.request(`/__sample/${path}`, {
      method,
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    return answer.json();
  };
  return {
    requests: (after = 0) => ask('GET', `requests?after=${after}`),
    rule: (rule: object) => ask('POST', 'rules', rule),
    data: () => ask('GET', 'data'),
    patch: (data: object) => ask('PATCH', 'data', data),
    reset: () => ask('POST', 'reset'),
  };
}
