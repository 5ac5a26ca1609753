import { fireEvent, render, screen } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { openExternal } from '@/platform/openExternal';
import WebPage from './WebPage';

jest.mock('@/platform/openExternal', () => ({ openExternal: jest.fn() }));

const answer = jest.fn();
NativeModules.RNCWebViewModule.shouldStartLoadWithLockIdentifier = answer;

const page = () => screen.getByLabelText('Pembayaran');
const open = () =>
  render(<WebPage url="https://bayar.example" title="Pembayaran" shouldLoad={() => false} />);

test.each([
  ['its server fails', 'httpError', { statusCode: 503 }],
  ['the system has ended it', 'contentProcessDidTerminate', {}],
])('a page can be opened again after %s', (_, event, nativeEvent) => {
  open();
  screen.getByRole('progressbar');
  fireEvent(page(), 'httpError', { nativeEvent: { statusCode: 404 } });
  fireEvent(page(), 'loadingFinish', { nativeEvent: {} });
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(screen.queryByText('Coba Lagi')).toBeNull();
  fireEvent(page(), event, { nativeEvent });
  fireEvent(page(), 'loadingFinish', { nativeEvent: {} });
  fireEvent.press(screen.getByText('Coba Lagi'));
  page();
  expect(screen.queryByText('Coba Lagi')).toBeNull();
});

test('a frame shows its pages, and its link to a wallet opens that app', () => {
  open();
  for (const url of ['https://bank.example/otp', 'dompet://bayar'])
    fireEvent(page(), 'shouldStartLoadWithRequest', {
      nativeEvent: { url, isTopFrame: false, lockIdentifier: 1 },
    });
  expect(answer.mock.calls).toEqual([
    [true, 1],
    [false, 1],
  ]);
  expect(jest.mocked(openExternal).mock.calls).toEqual([['dompet://bayar']]);
});

test('an iPhone returns to a page and reloads it, even if no link may open it any more', () => {
  open();
  answer.mockClear();
  for (const navigationType of ['click', 'backforward', 'reload'])
    fireEvent(page(), 'shouldStartLoadWithRequest', {
      nativeEvent: { url: 'https://bayar.example/pilih', navigationType, lockIdentifier: 1 },
    });
  expect(answer.mock.calls.map(([isAllowed]) => isAllowed)).toEqual([false, true, true]);
});
