import { deviceDetails } from './deviceDetails';
import { openExternal } from './openExternal';

/**
 * Shows a place in the phone's maps app: an address or a name, which only labels the place when
 * its position is given ("-6.2,106.8"; maps take no third number).
 */
export function openMaps(place: string, position?: string) {
  const isIos = deviceDetails.system === 'ios';
  const at = position?.split(',').slice(0, 2).join(',');
  const pinned = isIos ? `${place}@${at}` : `${at}(${place})`;
  return openExternal(`${isIos ? 'maps' : 'geo'}:0,0?q=${encodeURIComponent(at ? pinned : place)}`);
}
