import { act, render, screen } from '@testing-library/react-native';
import { secondsUntil } from '@/basics/clock';
import Front from '@/kit/page/Front';
import { ProductEvent } from '@/types/product';
import { read } from '@/types/readers';
import CountDownFlashSale from './CountDownFlashSale';
import { countdownTarget } from './countdown';
import FlashSaleClock from './FlashSaleClock';
import { endOfOffer } from './timedVoucher';

const sale = {
  url_key: 'flash-sale',
  start_date: '2026-01-05 10:00:00',
  end_date: '2026-01-05T12:00:00+07:00',
};
const clock = (time: string, day = '2026-01-05') => Date.parse(`${day}T${time}+07:00`);

test.each([
  ['11:00:00', 3600],
  ['09:30:00', 1800],
  ['10:00:00', 0],
  ['12:30:00', 0],
])('at %s, a sale from 10 to 12 has %s seconds to count down', (time, seconds) => {
  expect(secondsUntil(countdownTarget(sale, clock(time)), clock(time))).toBe(seconds);
});

test('a sale without a start date counts down to its end', () => {
  const event = read(ProductEvent, { ...sale, start_date: '0000-00-00 00:00:00' });
  expect(event && countdownTarget(event, clock('11:00:00'))).toBe(clock('12:00:00'));
});

test.each([
  ['23:59:59', '23:00:00', 3599],
  ['23:59:59', '00:00:10', 86_389],
  ['18:00:00', '19:00:00', 0],
  ['', '19:00:00', 0],
])(
  'an offer until "%s" has, at %s, %s seconds left, and is not back the next day',
  (end, time, seconds) => {
    const endTime = endOfOffer(end, clock(time));
    expect(secondsUntil(endTime, clock(time))).toBe(seconds);
    expect(secondsUntil(endTime, clock('00:00:00', '2026-01-06'))).toBe(0);
  },
);

test('a countdown follows the time that has passed, not the changes of the clock', () => {
  jest.useFakeTimers({ now: clock('03:00:00', '2020-01-01') });
  render(<CountDownFlashSale event={sale} headerDate={clock('11:00:00')} />);
  expect(screen.getByLabelText('Sisa waktu 1 jam 0 menit 0 detik')).toBeTruthy();
  jest.setSystemTime(clock('03:30:00', '2020-01-01'));
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByLabelText('Sisa waktu 0 jam 29 menit 59 detik')).toBeTruthy();
  jest.setSystemTime(clock('03:30:00', '2019-12-31'));
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.getByLabelText('Sisa waktu 0 jam 29 menit 58 detik')).toBeTruthy();
  jest.useRealTimers();
});

test('a countdown pauses while its page is covered, and is right as soon as the page is back', () => {
  jest.useFakeTimers({ now: clock('11:00:00') });
  const countdown = <CountDownFlashSale event={sale} headerDate={clock('11:00:00')} />;
  render(<Front isInFront>{countdown}</Front>);
  screen.rerender(<Front isInFront={false}>{countdown}</Front>);
  act(() => jest.advanceTimersByTime(60_000));
  expect(screen.getByLabelText('Sisa waktu 1 jam 0 menit 0 detik')).toBeTruthy();
  screen.rerender(<Front isInFront>{countdown}</Front>);
  expect(screen.getByLabelText('Sisa waktu 0 jam 59 menit 0 detik')).toBeTruthy();
  jest.useRealTimers();
});

test('a sale that has ended is requested again once the page is in front', () => {
  jest.useFakeTimers({ now: clock('11:59:50') });
  const ask = jest.fn();
  const page = (isShown: boolean) => (
    <Front isInFront={isShown}>
      <FlashSaleClock event={sale} headerDate={clock('11:59:50')} refetch={ask} />
    </Front>
  );
  render(page(false));
  act(() => jest.advanceTimersByTime(60_000));
  expect(ask).not.toHaveBeenCalled();
  screen.rerender(page(true));
  act(() => jest.advanceTimersByTime(60_000));
  expect(ask).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
