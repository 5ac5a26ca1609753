/** Tells when the phone has its connection back. */
export const network = {
  onReturn(listener: () => void) {
    globalThis.addEventListener?.('online', listener);
    return () => globalThis.removeEventListener?.('online', listener);
  },
};
