import { createContext } from 'react';

/** What the screen around is called, where it has a title. */
export const ScreenTitle = createContext<string | undefined>(undefined);
