import { createContext } from 'react';

/** The title of the screen that a component is in, if it has one. */
export const ScreenTitle = createContext<string | undefined>(undefined);
