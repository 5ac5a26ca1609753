import { browserStorage } from './browserStorage';

/** A browser has no keychain; its session storage at least ends with the tab. */
export const secureStorage = browserStorage(globalThis.sessionStorage);
