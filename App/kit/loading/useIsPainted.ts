import { useDeferredValue } from 'react';

/**
 * False until a component's first drawing is on the screen. What waits for it is drawn bit by bit,
 * and gives way to taps: so a heavy screen answers at once, and is filled after that.
 */
export const useIsPainted = () => useDeferredValue(true, false);
