import type { KeyValueStorage } from './deviceServices';

/** In browsers that block all cookies, even reading `localStorage` throws. */
function browserStorage(): Storage | null {
  try {
    return globalThis.localStorage;
  } catch {
    return null;
  }
}

const sharedStorage = browserStorage();
const pageValues = new Map<string, string>();

/** Whether stored values outlive the page and are shared with other tabs. */
export const isShared = sharedStorage !== null;

export const storage: KeyValueStorage = sharedStorage
  ? {
      getItem: async (key) => sharedStorage.getItem(key),
      setItem: async (key, value) => sharedStorage.setItem(key, value),
      removeItem: async (key) => sharedStorage.removeItem(key),
    }
  : {
      getItem: async (key) => pageValues.get(key) ?? null,
      setItem: async (key, value) => void pageValues.set(key, value),
      removeItem: async (key) => void pageValues.delete(key),
    };
