import { createContext } from 'react';

/** Whether nothing covers a component: its page is in front, and no dialog lies over it. */
export const IsOnTop = createContext(true);
