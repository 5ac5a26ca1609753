import { isClosed } from './maintenance';

const flag = (fields = {}) =>
  JSON.stringify({
    timerOn: '05-01-2026 09:00',
    timerOff: '05-01-2026 22:00',
    maintenance: 'true',
    ...fields,
  });

test.each([
  ['in its first second', flag(), '2026-01-05T09:00:00', true],
  ['before it', flag(), '2026-01-05T08:59:59', false],
  ['in its last second', flag(), '2026-01-05T22:00:59', true],
  ['after it', flag(), '2026-01-05T22:01:00', false],
  ['when it is off', flag({ maintenance: true }), '2026-01-05T10:00:00', false],
  ['without an end', flag({ timerOff: 'malam' }), '2026-01-05T10:00:00', false],
  ['without a flag', '', '2026-01-05T10:00:00', false],
])('the shop is closed within its maintenance window: %s', (_title, text, now, expected) => {
  expect(isClosed(text, new Date(now))).toBe(expected);
});
