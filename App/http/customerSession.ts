import { createListeners } from '@/basics/listeners';

/** Tells sessions apart, such as those of the phone's customers: one begins when another ends. */
export function createSession() {
  const listeners = createListeners();
  let now = 0;
  return {
    /** A number that no other session has. */
    now: () => now,
    /** Returns a function that tells whether the session of this moment still goes on. */
    createCheck() {
      const own = now;
      return () => own === now;
    },
    end() {
      now += 1;
      listeners.tell();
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
