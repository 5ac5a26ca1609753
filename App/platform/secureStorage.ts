import * as SecureStore from 'expo-secure-store';
import type { KeyValueStorage } from './deviceServices';

/** A message can wake the app while the phone is locked, and another phone has no use for it. */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** The keychain or keystore of the phone, for the access token. */
export const secureStorage: KeyValueStorage = {
  getItem: (key) => SecureStore.getItemAsync(key),
  setItem: (key, value) => SecureStore.setItemAsync(key, value, options),
  removeItem: (key) => SecureStore.deleteItemAsync(key),
};
