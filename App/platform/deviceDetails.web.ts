import { installId } from './installId';
import type { DeviceDetails } from './types';

/** The back end knows phones only; a browser counts as one that runs Android. */
export const deviceDetails: DeviceDetails = {
  brand: 'browser',
  system: 'android',
  uniqueId: () => installId('device'),
};
