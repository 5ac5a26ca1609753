import type { DeviceDetails } from './deviceServices';
import { installId } from './installId';

/** The back end knows phones only; a browser counts as one that runs Android. */
export const deviceDetails: DeviceDetails = {
  brand: 'browser',
  system: 'android',
  uniqueId: () => installId('device'),
};
