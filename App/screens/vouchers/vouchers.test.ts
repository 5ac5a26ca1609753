import { followServer, serverNow } from '@/http/serverTime';
import type { VoucherDeal } from '@/types/voucher';
import { timeText } from '../../../backend/time';
import { remainder } from './deals/quotas';
import { voucherExpiry } from './online/expiry';

jest.useFakeTimers({ now: new Date('2026-05-01T08:00:00+07:00') });

test.each<[{ hours?: number; minutes?: number; seconds?: number }, string]>([
  [{ seconds: -3600 }, 'Berakhir Dalam 1 menit'],
  [{ seconds: 50 }, 'Berakhir Dalam 1 menit'],
  [{ minutes: 4.5 }, 'Berakhir Dalam 5 menit'],
  [{ minutes: 30 }, 'Berakhir Dalam 30 menit'],
  [{ minutes: 30.5 }, 'Berakhir Dalam 1 jam'],
  [{ hours: 1 }, 'Berakhir Dalam 1 jam'],
  [{ hours: 1, minutes: 1 }, 'Berakhir Dalam 2 jam'],
  [{ hours: 24 }, 'Berakhir Dalam 24 jam'],
  [{ hours: 25 }, 'Berakhir Dalam 2 hari'],
  [{ hours: 72 }, 'Berakhir Dalam 3 hari'],
  [{ hours: 73 }, 'Berlaku Hingga 04 Mei 2026'],
])('a voucher with %o left says "%s"', ({ hours = 0, minutes = 0, seconds = 0 }, text) => {
  const timeLeft = ((hours * 60 + minutes) * 60 + seconds) * 1000;
  const end = Date.now() + timeLeft;
  for (const date of [new Date(end).toISOString(), timeText(new Date(end))]) {
    const expiry = voucherExpiry(date, serverNow());
    expect(`${expiry?.label} ${expiry?.text}`).toBe(text);
  }
});

test('a voucher lasts as long on a phone whose clock is a day ahead', () => {
  followServer({ date: '2026-04-30T01:00:00Z' });
  expect(voucherExpiry('2026-04-30 09:30:00', serverNow())?.text).toBe('2 jam');
  followServer({ date: '2026-05-01T01:00:00Z' });
});

test('a voucher without a valid date shows no expiry', () => {
  for (const date of ['', 'segera', null]) expect(voucherExpiry(date, serverNow())).toBeNull();
});

test.each([
  ['too many claims of one kind take nothing from the other', [5, 7, 3, 1, 8], 2, 25],
  ['nothing is left', [5, 5, 3, 4, 8], 0, 0],
  ['a deal without a total', [5, 0, 0, 0, 0], 5, 0],
])('%s', (_, [online, claimedOnline, offline, claimedOffline, total], left, percent) => {
  const deal = {
    online_quota: online,
    claimed_online_quota: claimedOnline,
    offline_quota: offline,
    claimed_offline_quota: claimedOffline,
    total_quota: total,
  } as VoucherDeal;
  expect(remainder(deal)).toEqual({ left, percent });
});
