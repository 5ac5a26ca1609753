import type { AppEvent } from './eventCollector';

const config = { eventCollector: 'https://events.test', measurementKey: 'key' };
jest.mock('@/config/AppConfig', () => ({ __esModule: true, default: config }));

const phone = { isActive: true, tell: (_: boolean) => {} };
jest.mock('./appState', () => ({
  appState: {
    isActive: () => phone.isActive,
    onChange: (listener: typeof phone.tell) => {
      phone.tell = listener;
    },
  },
}));

interface Sent {
  ids: string[];
  names: string[];
  answer: (status: number) => void;
}

let sentRequests: Sent[] = [];
let record: (...names: string[]) => void;

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
function leave() {
  phone.isActive = false;
  phone.tell(false);
  return pass(0);
}

const names = () => sentRequests.map((each) => each.names.join(' '));

beforeEach(() => {
  jest.useFakeTimers();
  sentRequests = [];
  jest.resetModules();
  phone.isActive = true;
  const { eventCollector }: typeof import('./eventCollector') = require('./eventCollector');
  record = (...names) => {
    for (const name of names) eventCollector.record('measurement', name);
  };
  globalThis.fetch = jest.fn(
    (_: string, { body }: { body: string }) =>
      new Promise<Response>((resolve) => {
        const { events }: { events: AppEvent[] } = JSON.parse(body);
        sentRequests.push({
          ids: events.map(({ id = '' }) => id),
          names: events.map(({ name }) => name),
          answer: (status) => resolve(new Response('ok', { status })),
        });
      }),
  ) as unknown as typeof fetch;
});

test('events leave once, however long the answer takes', async () => {
  record('a');
  await pass(5000);
  record('b');
  await pass(15_000);
  expect(names()).toEqual(['a']);
  sentRequests[0]?.answer(200);
  await pass(5000);
  expect(names()).toEqual(['a', 'b']);
});

test.each([
  [503, 'are sent again after pauses that grow', 7],
  [429, 'are sent again after pauses that grow', 7],
  [413, 'are dropped', 1],
])('events that are answered with %i %s', async (status, _, maxRequests) => {
  record('a');
  for (let second = 0; second < 240; second += 1) {
    await pass(1000);
    sentRequests.at(-1)?.answer(status);
  }
  expect(sentRequests.length).toBeLessThanOrEqual(maxRequests);
  expect(sentRequests.length > 1).toBe(status !== 413);
});

test('new events are sent when the shopper leaves the app', async () => {
  record('a');
  await leave();
  expect(names()).toEqual(['a']);
  sentRequests[0]?.answer(503);
  await pass(10_000);
  expect(names()).toEqual(['a', 'a']);
  // By its id, the service recognises an event that it gets twice.
  expect(sentRequests[1]?.ids).toEqual(sentRequests[0]?.ids);
});
