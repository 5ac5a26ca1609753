/** A browser has no keychain: the token lies beside the record that says who is signed in. */
export { storage as secureStorage } from './storage';
