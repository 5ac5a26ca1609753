import { deviceEvents } from './deviceEvents';

const { location } = globalThis;

/** The page's address changes as soon as the app runs. */
const opened = location?.href;

export const linkSource = {
  prefixes: location ? [location.origin] : [],
  /** A browser is opened with an address; `link` in it stands for one that opens a phone's app. */
  getInitialURL: async () => (opened ? (new URL(opened).searchParams.get('link') ?? opened) : null),
  subscribe: (listener: (url: string) => void) => deviceEvents.on('link', listener),
};
