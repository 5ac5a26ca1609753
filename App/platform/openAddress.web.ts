import { deviceEvents } from './deviceEvents';

/** Turns an address that only phones can open, such as `geo:`, into that of a similar web page. */
function webAddress(address: string): string {
  const query = address.slice(address.indexOf('?') + 1);
  if (/^whatsapp:/i.test(address)) return `https://api.whatsapp.com/send?${query}`;
  if (!/^(geo|maps):/i.test(address)) return address;
  const place = new URLSearchParams(query).get('q') ?? '';
  return `https://www.google.com/maps/search/?api=1&query=${encodeURIComponent(place)}`;
}

export const openAddress = async (address: string): Promise<void> => {
  deviceEvents.emit('opened', address);
  if (/^domvela:/i.test(address)) deviceEvents.emit('link', address);
  else if (/^(mailto|tel|sms):/i.test(address)) globalThis.location?.assign(address);
  else globalThis.open?.(webAddress(address), '_blank', 'noopener');
};
