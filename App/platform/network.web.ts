export const network = {
  /** False only when the browser says that it has no connection. */
  isThere: () => globalThis.navigator?.onLine !== false,
  /** Tells when the phone has its connection back. */
  onReturn(listener: () => void) {
    globalThis.addEventListener?.('online', listener);
    return () => globalThis.removeEventListener?.('online', listener);
  },
};
