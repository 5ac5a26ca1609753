import { browserStorage } from './browserStorage';

export const storage = browserStorage(globalThis.localStorage);
