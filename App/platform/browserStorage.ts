import type { KeyValueStorage } from './deviceServices';

export function browserStorage(kept: Storage): KeyValueStorage {
  return {
    getItem: async (key) => kept.getItem(key),
    setItem: async (key, value) => kept.setItem(key, value),
    removeItem: async (key) => kept.removeItem(key),
  };
}
