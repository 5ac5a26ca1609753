import type { KeyValueStorage } from './deviceServices';

/** In browsers that block all cookies, even reading `localStorage` throws. */
function browserStorage(): Storage | null {
  try {
    return globalThis.localStorage;
  } catch {
    return null;
  }
}

const kept = browserStorage();
const untilClosed = new Map<string, string>();

/** Whether stored values outlive the page and are shared with other tabs. */
export const isShared = kept !== null;

export const storage: KeyValueStorage = kept
  ? {
      getItem: async (key) => kept.getItem(key),
      setItem: async (key, value) => kept.setItem(key, value),
      removeItem: async (key) => kept.removeItem(key),
    }
  : {
      getItem: async (key) => untilClosed.get(key) ?? null,
      setItem: async (key, value) => void untilClosed.set(key, value),
      removeItem: async (key) => void untilClosed.delete(key),
    };
