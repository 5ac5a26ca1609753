import AsyncStorage from '@react-native-async-storage/async-storage';
import type { KeyValueStorage } from './deviceServices';

/** Android writes rows of any size, but can't read those over 2 MB: they count as empty. */
const isTooLarge = (error: unknown) => /Row too big|Couldn't read row/.test(String(error));

/** The phone's key-value storage. It is readable by whoever holds the phone: no secrets here. */
export const storage: KeyValueStorage = {
  getItem: (key) =>
    AsyncStorage.getItem(key).catch((error) => {
      if (isTooLarge(error)) return null;
      throw error;
    }),
  setItem: (key, value) => AsyncStorage.setItem(key, value),
  removeItem: (key) => AsyncStorage.removeItem(key),
};
