import { createContext, useContext } from 'react';

export const InFront = createContext(true);

/**
 * Whether a part's screen, and its tab on that screen, are in front. True for parts outside of all
 * screens.
 */
export const useInFront = () => useContext(InFront);
