import { featureFlags } from '@/platform/featureFlags';
import { isGateClosed } from './gate';
import { isShopClosed } from './maintenance';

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
  expect(isShopClosed(text, new Date(now))).toBe(expected);
});

test.each<[string, object, string]>([
  ['no flags', {}, ''],
  ['a window', { maintenanceTime: flag() }, 'maintenance cartMaintenance'],
  ['a window that is no JSON', { maintenanceTime: '{timerOn' }, ''],
  ['a wanted update', { showBannerForceUpdate: true }, 'forceUpdate'],
])('the gates that close: %s', (_title, flags, closedGates) => {
  featureFlags.receive({ maintenanceTime: false, showBannerForceUpdate: false, ...flags });
  const now = new Date('2026-01-05T10:00:00');
  const kinds = ['forceUpdate', 'maintenance', 'cartMaintenance'] as const;
  expect(kinds.filter((kind) => isGateClosed(kind, now)).join(' ')).toBe(closedGates);
});
