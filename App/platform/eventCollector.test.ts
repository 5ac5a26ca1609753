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
  install: string;
  ids: string[];
  names: string[];
  answer: (status: number) => void;
}

let sent: Sent[] = [];
/** The app as it starts; what the phone keeps stays. */
function start() {
  jest.resetModules();
  phone.isActive = true;
  const { eventCollector }: typeof import('./eventCollector') = require('./eventCollector');
  const record = (...names: string[]) => {
    for (const name of names) eventCollector.record('measurement', name);
  };
  return Object.assign(record, { signOut: eventCollector.forgetCustomer });
}

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
function leave() {
  phone.isActive = false;
  phone.tell(false);
  return pass(0);
}

const names = () => sent.map((each) => each.names.join(' '));

beforeEach(() => {
  jest.useFakeTimers();
  localStorage.clear();
  sent = [];
  globalThis.fetch = jest.fn(
    (_: string, { body }: { body: string }) =>
      new Promise<Response>((resolve) => {
        const { install, events }: { install: string; events: AppEvent[] } = JSON.parse(body);
        sent.push({
          install,
          ids: events.map(({ id = '' }) => id),
          names: events.map(({ name }) => name),
          answer: (status) => resolve(new Response('ok', { status })),
        });
      }),
  ) as unknown as typeof fetch;
});

test('events leave once, however long the answer takes', async () => {
  const record = start();
  record('a');
  await pass(5000);
  record('b');
  await pass(15_000);
  expect(names()).toEqual(['a']);
  sent[0]?.answer(200);
  await pass(5000);
  expect(names()).toEqual(['a', 'b']);
});

test.each([
  [503, 'are sent again after pauses that grow', 7],
  [429, 'are sent again after pauses that grow', 7],
  [413, 'are dropped', 1],
])('events that are answered with %i %s', async (status, _, most) => {
  const record = start();
  record('a');
  for (let second = 0; second < 240; second += 1) {
    await pass(1000);
    sent.at(-1)?.answer(status);
  }
  expect(sent.length).toBeLessThanOrEqual(most);
  expect(sent.length > 1).toBe(status !== 413);
});

test('what could not be sent before the app ended is sent once after the next start', async () => {
  let record = start();
  record('a');
  await leave();
  expect(names()).toEqual(['a']);
  sent[0]?.answer(503);
  await pass(60_000);
  expect(sent).toHaveLength(1);

  record = start();
  record('b');
  await pass(5000);
  expect(names()).toEqual(['a', 'a b']);
  sent[1]?.answer(200);
  await pass(0);
  start()('c');
  await pass(5000);
  expect(names()).toEqual(['a', 'a b', 'c']);
  expect(new Set(sent.map(({ install }) => install)).size).toBe(1);
  expect(sent[0]?.install).toMatch(/./);
  // Whoever gets an event twice counts it once.
  expect(sent[1]?.ids[0]).toBe(sent[0]?.ids[0]);
  expect(new Set(sent.flatMap(({ ids }) => ids)).size).toBe(3);
});

test('a page that closes sends again what was on its way, and what has come since', async () => {
  const record = start();
  record('a');
  await pass(5000);
  record('b');
  await leave();
  expect(names()).toEqual(['a', 'a b']);

  // It was only covered: while the second answer is to come, nothing leaves a third time.
  sent[0]?.answer(200);
  phone.isActive = true;
  record('c');
  await pass(10_000);
  expect(names()).toEqual(['a', 'a b']);
  sent[1]?.answer(200);
  await pass(5000);
  expect(names()).toEqual(['a', 'a b', 'c']);
});

test('a full phone costs no event, and sends none twice', async () => {
  const record = start();
  jest.spyOn(localStorage, 'setItem').mockImplementationOnce(() => {
    throw new Error('full');
  });
  record('a');
  await leave();
  sent[0]?.answer(503);
  await pass(0);
  phone.isActive = true;
  record('b');
  await pass(5000);
  expect(names()).toEqual(['a', 'a b']);
});

test('the phone keeps nothing that a customer has done before the sign-out', async () => {
  const record = start();
  record('a');
  await pass(1);
  record.signOut();
  record('b');
  await leave();
  sent[0]?.answer(503);
  await pass(0);
  expect(localStorage.getItem('@events')).toMatch(/"b"/);
  expect(localStorage.getItem('@events')).not.toMatch(/"a"/);

  phone.isActive = true;
  record('c');
  await pass(10_000);
  expect(names()).toEqual(['a b', 'a b c']);
});
