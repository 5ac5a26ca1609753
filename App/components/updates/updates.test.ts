import { pause } from '@/basics/clock';
import type { UpdateOptions, UpdateStatus } from '@/platform/deviceServices';
import { messageAt, runUpdate } from './updateSteps';

test.each([
  [0, 'Preparing your favorite voucher deals'],
  [0.3, 'Preparing your favorite voucher deals'],
  [0.5, 'Uploading your dream home inspiration'],
  [0.61, "Still updating, please don't be upset"],
  [0.9, 'Finishing more decorating room ideas'],
  [1, 'Wrapping up the best furniture offers'],
])('at %d of the download the shopper reads "%s"', (progress, message) => {
  expect(messageAt(progress)).toBe(message);
});

describe('the progress of an update', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  /** Runs an update that slowly reports these steps and then ends, or halts. */
  async function run(steps: (UpdateStatus | number)[], isHalted = false) {
    const seenSteps: unknown[] = [];
    const sync = async ({ onStatus, onProgress }: UpdateOptions = {}) => {
      for (const step of steps) {
        await pause(20_000);
        if (typeof step === 'number') onProgress?.(step);
        else onStatus?.(step);
      }
      if (isHalted) await new Promise(() => {});
    };
    runUpdate(
      { sync },
      {
        show: (isShown) => seenSteps.push(isShown ? 'shown' : 'hidden'),
        progress: (share) => seenSteps.push(share),
        failed: () => seenSteps.push('failed'),
      },
    );
    await jest.advanceTimersByTimeAsync(120_000);
    return seenSteps.join(' ');
  }

  test.each<[string, (UpdateStatus | number)[], boolean, string]>([
    ['without an update', ['checking', 'upToDate'], false, 'hidden hidden'],
    [
      'with one',
      ['checking', 'downloading', 0.5, 'installing'],
      true,
      'shown 0.5 hidden hidden failed',
    ],
    ['ignored', ['checking', 'ignored'], false, 'hidden'],
    ['with an error', ['downloading', 0.2, 'error'], false, 'shown 0.2 hidden failed'],
    ['that halts', ['downloading', 0.2], true, 'shown 0.2 hidden failed'],
  ])('is hidden in the end, and no sooner: %s', async (_title, steps, isHalted, expected) => {
    expect(await run(steps, isHalted)).toBe(expected);
  });
});
