import { configCatGetValues } from '@/platform/featureFlags';
import { isShopClosed } from './maintenance';

export type GateKind = 'forceUpdate' | 'maintenance' | 'cartMaintenance';

/** Whether the flags close this gate now. */
export const isGateClosed = (kind: GateKind, now = new Date()) =>
  kind === 'forceUpdate'
    ? configCatGetValues('showBannerForceUpdate')
    : isShopClosed(configCatGetValues('maintenanceTime'), now);
