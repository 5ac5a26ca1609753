export const network = {
  /** False only when the browser says that it has no connection. */
  isOnline: () => globalThis.navigator?.onLine !== false,
  /** Calls the listener when the browser is online again. */
  onReturn(listener: () => void) {
    globalThis.addEventListener?.('online', listener);
    return () => globalThis.removeEventListener?.('online', listener);
  },
};
