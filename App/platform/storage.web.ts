import type { KeyValueStorage } from './deviceServices';

/** Who blocks all cookies forbids this as well: reading the name alone fails then. */
function browserStorage(): Storage | null {
  try {
    return globalThis.localStorage;
  } catch {
    return null;
  }
}

const kept = browserStorage();
const untilClosed = new Map<string, string>();

/** Whether what is kept outlives the page, and other tabs find it. */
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
