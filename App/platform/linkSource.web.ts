import { deviceEvents } from './deviceEvents';

const { location } = globalThis;

export const linkSource = {
  prefixes: location ? [location.origin] : [],
  getInitialURL: async () => location?.href ?? null,
  subscribe: (listener: (url: string) => void) => deviceEvents.on('link', listener),
};
