import { deviceDetails } from './deviceDetails';
import { openExternal } from './openExternal';

/**
 * Shows a place in the phone's maps app: an address or a name, which only labels the place when
 * its position is given ("-6.2,106.8"; maps take no third number).
 */
export function openMaps(place: string, position?: string) {
  const isIos = deviceDetails.system === 'ios';
  const coordinates = position?.split(',').slice(0, 2).join(',');
  const pin = isIos ? `${place}@${coordinates}` : `${coordinates}(${place})`;
  return openExternal(
    `${isIos ? 'maps' : 'geo'}:0,0?q=${encodeURIComponent(coordinates ? pin : place)}`,
  );
}
