import type { ReactNode } from 'react';

/** Only browsers translate the app. */
export const translatable = (children: ReactNode) => children;
