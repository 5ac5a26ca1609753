import { browserStorage } from './browserStorage';

/** A browser has no keychain: the token lies beside the record that says who is signed in. */
export const secureStorage = browserStorage(globalThis.localStorage);
