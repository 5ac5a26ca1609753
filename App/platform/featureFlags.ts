import { useSyncExternalStore } from 'react';
import AppConfig from '@/config/AppConfig';
import { createRemoteValues } from './remoteValues';

/** The app's flags, each with its value until the service sends another. */
const defaults = {
  developerMenu: false,
  showBannerForceUpdate: false,
  /** A JSON text: `timerOn`, `timerOff`, `maintenance`. */
  maintenanceTime: '',
  showAddEditCardButton: false,
  mapsKey: '',
  /** A JSON text: `images` by voucher amount, `voucherRedeemList` of amounts. */
  voucherRedeemFlag: '{"images":{},"voucherRedeemList":[]}',
  hideVoucherOnlineRedeem: false,
};

type Flags = typeof defaults;

export const flagNames = Object.keys(defaults) as (keyof Flags)[];

export const featureFlags = createRemoteValues(AppConfig.flagService, AppConfig.configCatKey);

/** The value of a flag at this moment; its default when the service has none of the right type. */
export function configCatGetValues<Key extends keyof Flags>(key: Key): Flags[Key] {
  const value = featureFlags.get(key);
  return typeof value === typeof defaults[key] ? (value as Flags[Key]) : defaults[key];
}

/** The value of a flag for a component, which renders again when it changes. */
export const useFlag = <Key extends keyof Flags>(key: Key): Flags[Key] =>
  useSyncExternalStore(featureFlags.onChange, () => configCatGetValues(key));
