import { configCatGetValues } from '@/platform/featureFlags';
import { isClosed } from './maintenance';

export type GateKind = 'forceUpdate' | 'maintenance' | 'cartMaintenance';

/** Whether the flags close this gate now. */
export const isDue = (kind: GateKind, now = new Date()) =>
  kind === 'forceUpdate'
    ? configCatGetValues('showBannerForceUpdate')
    : isClosed(configCatGetValues('maintenanceTime'), now);
