import { act, render, screen } from '@testing-library/react-native';
import {
  checkForUpdateAsync,
  fetchUpdateAsync,
  reloadAsync,
  setUpdateRequestHeadersOverride,
} from 'expo-updates';
import { showToast } from '@/kit/toast/toasts';
import { updates } from '@/platform/updates';
import MandatoryUpdate from './MandatoryUpdate';

jest.mock('expo-updates', () => ({
  isEnabled: true,
  addUpdatesStateChangeListener: () => ({ remove() {} }),
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(async () => {}),
  setUpdateRequestHeadersOverride: jest.fn(),
}));
jest.mock('@/kit/toast/toasts', () => ({
  ...jest.requireActual('@/kit/toast/toasts'),
  showToast: jest.fn(),
}));
jest.mock('@/kit/motion/nativeDriver', () => ({ movesNatively: false }));

jest.useFakeTimers();
afterEach(() => jest.mocked(reloadAsync).mockClear());

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Starts the app with an update whose download takes `download` milliseconds. */
async function start(extra: object, download: number) {
  const update = { isAvailable: true, manifest: { extra: { expoClient: { extra } } } };
  jest.mocked(checkForUpdateAsync).mockResolvedValue(update as never);
  jest
    .mocked(fetchUpdateAsync)
    .mockImplementation(() => new Promise((done) => setTimeout(done, download)));
  render(<MandatoryUpdate />);
  await pass(500);
}

test('an optional update waits for the next start of the app', async () => {
  await start({}, 1000);
  await pass(60_000);
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(fetchUpdateAsync).not.toHaveBeenCalled();
});

test('a mandatory update is installed before anything else', async () => {
  await start({ mandatoryUpdate: true }, 5000);
  screen.getByRole('progressbar');
  await pass(5000);
  expect(reloadAsync).toHaveBeenCalledTimes(1);
});

test('a stalled download closes its screen, and doesn’t restart the app when it ends later', async () => {
  await start({ mandatoryUpdate: true }, 50_000);
  await pass(40_000);
  await pass(500);
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(showToast).toHaveBeenCalledWith('Pembaruan belum berhasil. Kami coba lagi nanti.');
  await pass(40_000);
  expect(reloadAsync).not.toHaveBeenCalled();
});

test('a tester who can’t be asked about an update isn’t given it at the next start', async () => {
  jest.mocked(checkForUpdateAsync).mockRejectedValueOnce(new Error('Network request failed'));
  await updates.sync({ deploymentKey: 'testers', confirm: async () => true });
  expect(setUpdateRequestHeadersOverride).toHaveBeenLastCalledWith(null);
});
