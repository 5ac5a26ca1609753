import { useDeferredValue } from 'react';

/**
 * False until a component's first render is on the screen. React renders what waits for this bit by
 * bit, and gives way to taps: so a heavy screen answers a tap at once, and fills up after that.
 */
export const useHasPainted = () => useDeferredValue(true, false);
