import { act, render, screen, within } from '@testing-library/react-native';
import { createRef } from 'react';
import { AccessibilityInfo, View } from 'react-native';
import { SESSION_EXPIRED } from '@/http/expiredSession';
import { PrimaryText } from '@/theme';
import AlertModal from '../modal/AlertModal';
import Front from '../page/Front';
import Snackbar, { type SnackbarRef } from '../page/Snackbar';
import Surface from './Surface';
import Toasts from './Toasts';
import { showToast } from './toasts';

jest.useFakeTimers();
jest.mock('../motion/nativeDriver', () => ({ movesNatively: false }));

const bar = createRef<SnackbarRef>();
const app = (isDialogOpen: boolean) => (
  <>
    <Snackbar ref={bar} />
    <AlertModal modalVisible={isDialogOpen} title="Hapus?" />
    <Toasts />
  </>
);
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const dialog = () => within(screen.getByLabelText('Hapus?'));

test('a toast lies over an open dialog, and stays when that closes', () => {
  render(app(true));
  pass(300);
  act(() => {
    showToast('Koneksi terputus');
    bar.current?.call('Belum tersimpan');
  });
  expect(screen.getAllByText('Koneksi terputus')).toHaveLength(1);
  dialog().getByText('Koneksi terputus');
  dialog().getByText('Belum tersimpan');

  screen.rerender(app(false));
  pass(300);
  expect(screen.queryByText('Hapus?')).toBeNull();
  screen.getByText('Koneksi terputus');
  pass(4000);
  expect(screen.queryByText('Koneksi terputus')).toBeNull();
});

test('no toast says that the session has expired, since a modal does', () => {
  render(app(false));
  act(() => {
    for (const subject of [undefined, 'Wishlist']) showToast(SESSION_EXPIRED, subject);
  });
  expect(screen.queryByText(/session is expired/)).toBeNull();
});

test('a message that is sent as a dialog closes is shown in the bar of the page', () => {
  render(app(true));
  pass(300);
  act(() => {
    screen.rerender(app(false));
    bar.current?.call('Terhapus');
  });
  expect(screen.getAllByText('Terhapus')).toHaveLength(1);
});

test('of two dialogs that open together, the inner one lies above', () => {
  render(
    <Surface isLeaving={false}>
      <View aria-label="Hapus alamat?">
        <Surface isLeaving={false}>{null}</Surface>
      </View>
    </Surface>,
  );
  act(() => showToast('Koneksi terputus'));
  within(screen.getByLabelText('Hapus alamat?')).getByText('Koneksi terputus');
});

test('screen readers hear an open dialog, and changes on the page below once it has gone', () => {
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  const page = (total: number, isDialogOpen: boolean) => (
    <Front isInFront>
      <PrimaryText role="status">{total} produk</PrimaryText>
      <AlertModal modalVisible={isDialogOpen} title="Filter" error={`Hanya ${total}`} />
    </Front>
  );
  render(page(9, true));
  pass(300);
  announce.mockClear();
  screen.rerender(page(3, true));
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['Error Message: Hanya 3']);
  screen.rerender(page(3, false));
  pass(300);
  expect(announce.mock.lastCall?.[0]).toBe('3 produk');
});
