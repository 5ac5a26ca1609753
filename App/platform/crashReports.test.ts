import type { Crash } from './crashReports';

type Tell = (error: unknown, endsTheApp: boolean) => Promise<void>;

let tell: Tell;
jest.mock('./uncaughtErrors', () => ({
  watchUncaughtErrors(report: Tell) {
    tell = report;
  },
}));

/** Starts the app anew; what the phone has stored stays. */
function start() {
  jest.resetModules();
  const { crashReports }: typeof import('./crashReports') = require('./crashReports');
  const { eventCollector }: typeof import('./eventCollector') = require('./eventCollector');
  crashReports.start(async () => {});
  return { crashReports, reports: () => eventCollector.events().map(({ data }) => data) };
}

test('an error that has ended the app is reported at the next start, once', async () => {
  start();
  await tell(new Error('No memory'), true);
  const { crashReports, reports } = start();
  const crash = await new Promise<Crash>(crashReports.onCrash);
  expect(reports()).toEqual([expect.objectContaining({ message: 'No memory', ...crash })]);

  const secondStart = start();
  const listener = jest.fn();
  secondStart.crashReports.onCrash(listener);
  await new Promise(setImmediate);
  expect([listener.mock.calls, secondStart.reports()]).toEqual([[], []]);
});
