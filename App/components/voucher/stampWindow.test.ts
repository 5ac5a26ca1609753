import { isExchangeOpen } from './stampWindow';

test('stamps are exchanged from the first to the last second of the exchange period', () => {
  const period = {
    exchange_start_date: '01 Mei 2026 00:00:00',
    exchange_end_date: '31 Agustus 2026 23:59:59',
  };
  const isOpenAt = (moment: string, changes = {}) => {
    jest.useFakeTimers({ now: new Date(`${moment}+07:00`) });
    const isOpen = isExchangeOpen({ ...period, ...changes });
    jest.useRealTimers();
    return isOpen;
  };
  expect([
    isOpenAt('2026-04-30T23:59:59'),
    isOpenAt('2026-05-01T00:00:00'),
    isOpenAt('2026-08-31T23:59:59.900'),
    isOpenAt('2026-09-01T00:00:00'),
    isOpenAt('2026-06-01T00:00:00', { exchange_end_date: 'segera' }),
  ]).toEqual([false, true, true, false, false]);
});
