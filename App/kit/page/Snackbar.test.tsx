import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { AccessibilityInfo } from 'react-native';
import { ErrorText } from '@/theme';
import Front from './Front';
import Snackbar, { type SnackbarRef } from './Snackbar';

jest.useFakeTimers();
jest.mock('../motion/nativeDriver', () => ({ movesNatively: false }));

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

function place(props = {}) {
  const bar = createRef<SnackbarRef>();
  render(<Snackbar ref={bar} {...props} />);
  return (use: (bar: SnackbarRef) => void) => act(() => bar.current && use(bar.current));
}

test.each([
  ['nothing else', [], 4000],
  ['a type and a time', ['error', 1500], 1500],
  ['a time before the type', [1500, 'success'], 1500],
] as const)('a message with %s goes when its time is over', (_, rest, time) => {
  const bar = place();
  bar((it) => it.call('Tersimpan', ...rest));
  pass(time - 50);
  screen.getByText('Tersimpan');
  pass(500);
  expect(screen.queryByText('Tersimpan')).toBeNull();
});

test('an action goes with its message, but stays longer with a screen reader on', () => {
  const bar = place();
  bar((it) => it.callWithAction('Masuk wishlist', 'Lihat Wishlist'));
  pass(5000);
  expect(screen.queryByText('Masuk wishlist')).toBeNull();

  const listeners = jest.mocked(AccessibilityInfo.addEventListener).mock.calls;
  const listen = (isOn: boolean) => {
    for (const [, follow] of listeners) act(() => follow(isOn as never));
  };
  listen(true);
  bar((it) => it.callWithAction('Masuk wishlist', 'Lihat Wishlist'));
  listen(false);
  pass(50_000);
  screen.getByRole('button', { name: 'Lihat Wishlist' });
  pass(20_000);
  expect(screen.queryByText('Masuk wishlist')).toBeNull();
});

test('the callback runs after the bar has gone, also where the call leaves out the duration', () => {
  const callback = jest.fn();
  const bar = place();
  bar((it) => it.call('Tersimpan', 'success', callback));
  pass(4100);
  expect(callback).not.toHaveBeenCalled();
  pass(400);
  expect(callback).toHaveBeenCalledTimes(1);
});

test('a new message takes the place and the time of the one before', () => {
  const firstCallback = jest.fn();
  const bar = place();
  bar((it) => it.call('Satu', 1000, firstCallback));
  pass(900);
  bar((it) => it.call('Dua', 1000));
  pass(900);
  expect(screen.queryByText('Satu')).toBeNull();
  screen.getByText('Dua');
  expect(firstCallback).not.toHaveBeenCalled();
});

test('an action runs the handler of its call, or else of the screen, and the bar stays', () => {
  const ofScreen = jest.fn();
  const ofCall = jest.fn();
  const bar = place({ actionHandler: ofScreen });
  bar((it) => it.callWithAction('Gagal', 'Coba Lagi', ofCall, 0));
  pass(60_000);
  fireEvent.press(screen.getByRole('button', { name: 'Coba Lagi' }));
  expect([ofCall.mock.calls.length, ofScreen.mock.calls.length]).toEqual([1, 0]);

  bar((it) => it.callWithAction('Masuk wishlist', 'Lihat Wishlist'));
  fireEvent.press(screen.getByRole('button', { name: 'Lihat Wishlist' }));
  expect([ofCall.mock.calls.length, ofScreen.mock.calls.length]).toEqual([1, 1]);
});

test('"OK" ends a floating message early, and its time does not end the next one', () => {
  const callback = jest.fn();
  const bar = place({ float: true });
  bar((it) => it.call('Satu', callback));
  pass(1000);
  fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  pass(700);
  expect(screen.queryByText('Satu')).toBeNull();
  expect(callback).toHaveBeenCalledTimes(1);

  bar((it) => it.call('Dua'));
  pass(3900);
  screen.getByText('Dua');
});

test('screen readers say each message and each error of the page in front once, not with every render', () => {
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  const takeAnnouncements = () => announce.mock.calls.splice(0).map(([text]) => text);
  takeAnnouncements();
  const bar = place();
  bar((it) => it.call('Tersimpan'));
  pass(1000);
  bar((it) => it.call('Tersimpan'));
  expect(takeAnnouncements()).toEqual(['Tersimpan', 'Tersimpan']);

  const error = (reason: string, isInFront = true) => (
    <Front isInFront={isInFront}>
      <ErrorText role="alert">Error: {reason}</ErrorText>
    </Front>
  );
  render(error('kata sandi salah'));
  screen.rerender(error('kata sandi salah'));
  screen.rerender(error('akun terkunci'));
  screen.rerender(error('koneksi terputus', false));
  expect(takeAnnouncements()).toEqual(['Error: kata sandi salah', 'Error: akun terkunci']);
  screen.rerender(error('koneksi terputus'));
  screen.rerender(error('koneksi terputus', false));
  screen.rerender(error('koneksi terputus'));
  expect(takeAnnouncements()).toEqual(['Error: koneksi terputus']);
});
