import * as SecureStore from 'expo-secure-store';
import type { KeyValueStorage } from './deviceServices';

/** Readable on the locked phone, where a message can wake the app; not copied to another phone. */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** The keychain or keystore of the phone, for the access token. */
export const secureStorage: KeyValueStorage = {
  getItem: (key) => SecureStore.getItemAsync(key),
  setItem: (key, value) => SecureStore.setItemAsync(key, value, options),
  removeItem: (key) => SecureStore.deleteItemAsync(key),
};
