import type { CloudMessage } from './deviceServices';

/** Nothing reaches a browser page that is closed. */
export function onBackgroundMessage(_listener: (message: CloudMessage) => Promise<void>) {}
