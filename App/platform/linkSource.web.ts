import { deviceEvents } from './deviceEvents';

const { location } = globalThis;

type Test = (link: string) => boolean;

/**
 * The address that the browser was opened with: the app changes it as soon as it runs. The
 * parameter `link` in it stands for a link that opens the app on a phone.
 */
let startAddress = location && (new URL(location.href).searchParams.get('link') ?? location.href);

export const linkSource = {
  prefixes: location ? [location.origin] : [],
  take(isWanted: Test): string | null {
    const link = startAddress;
    if (!link || !isWanted(link)) return null;
    startAddress = '';
    return link;
  },
  /** Without this, the screens would start again at the page in the address bar. */
  forget: () => history.replaceState(history.state, '', '/'),
  subscribe: (isWanted: Test, listener: (link: string) => void) =>
    deviceEvents.on('link', (link) => {
      if (isWanted(link)) listener(link);
    }),
};
