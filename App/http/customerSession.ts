import { createListeners } from '@/basics/listeners';

/** Numbers sessions, such as those of the phone's customers: when one ends, the next begins. */
export function createSession() {
  const listeners = createListeners();
  let currentSession = 0;
  return {
    /** The number of the current session. */
    now: () => currentSession,
    /** Returns a function that tells whether the session that is current now still lasts. */
    createCheck() {
      const session = currentSession;
      return () => session === currentSession;
    },
    end() {
      currentSession += 1;
      listeners.notify();
    },
    onEnd: listeners.add,
  };
}

export type Session = ReturnType<typeof createSession>;

/**
 * Ends when the customer has signed out, or somebody else has signed in. Long-running code checks
 * before each step whether it has ended; listeners of `onEnd` drop the customer's data.
 */
export const customerSession = createSession();
