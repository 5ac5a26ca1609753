import { createListeners } from '@/basics/listeners';

/** A time that ends, such as that of one customer on this phone. The next one begins at once. */
export function createVisit() {
  const listeners = createListeners();
  let now = 0;
  return {
    /** A number that no other visit has. */
    now: () => now,
    /** Gives back what tells, whenever it is called, whether the visit of this moment goes on. */
    begin() {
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

export type Visit = ReturnType<typeof createVisit>;

/**
 * Ends when the customer has signed out, or somebody else has signed in. What goes on for long asks it
 * before each step; what is kept of a customer is dropped by `onEnd`.
 */
export const customerVisit = createVisit();
