import AsyncStorage from '@react-native-async-storage/async-storage';
import type { KeyValueStorage } from './deviceServices';

/** The phone's key-value storage. It is readable by whoever holds the phone: no secrets here. */
export const storage: KeyValueStorage = {
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, value) => AsyncStorage.setItem(key, value),
  removeItem: (key) => AsyncStorage.removeItem(key),
};
