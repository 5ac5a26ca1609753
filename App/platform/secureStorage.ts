import * as SecureStore from 'expo-secure-store';
import type { KeyValueStorage } from './types';

/** The keychain or keystore of the phone, for the access token. */
export const secureStorage: KeyValueStorage = {
  getItem: (key) => SecureStore.getItemAsync(key),
  setItem: (key, value) => SecureStore.setItemAsync(key, value),
  removeItem: (key) => SecureStore.deleteItemAsync(key),
};
