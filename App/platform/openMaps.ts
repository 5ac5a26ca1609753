import { deviceDetails } from './deviceDetails';
import { openExternal } from './openExternal';

/** Shows a place in the phone's maps app: an address or a name. */
export const openMaps = (place: string) =>
  openExternal(
    `${deviceDetails.system === 'ios' ? 'maps' : 'geo'}:0,0?q=${encodeURIComponent(place)}`,
  );
