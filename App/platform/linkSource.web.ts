import { deviceEvents } from './deviceEvents';

const { location } = globalThis;

type Test = (link: string) => boolean;

/**
 * A browser is opened with an address, which changes as soon as the app runs; `link` in it stands
 * for one that opens a phone's app.
 */
let opened = location && (new URL(location.href).searchParams.get('link') ?? location.href);

export const linkSource = {
  prefixes: location ? [location.origin] : [],
  take(isWanted: Test): string | null {
    const link = opened;
    if (!link || !isWanted(link)) return null;
    opened = '';
    return link;
  },
  subscribe: (isWanted: Test, listener: (link: string) => void) =>
    deviceEvents.on('link', (link) => {
      if (isWanted(link)) listener(link);
    }),
};
