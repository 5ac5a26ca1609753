import { createContext } from 'react';

/** Whether pictures load by now. Until then their places are empty. */
export const PicturesDue = createContext(true);
