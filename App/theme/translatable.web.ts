import { Children, createElement, type ReactNode } from 'react';

const isWords = (child: ReactNode) => typeof child === 'string' || typeof child === 'number';

/**
 * A browser that translates the page replaces its texts by elements of its own. React can then no
 * longer change a text that has siblings, and crashes when it removes one. So they become one text,
 * or if there are elements between them, each gets an element, too.
 */
export const translatable = (children: ReactNode) => {
  const parts = Children.toArray(children);
  if (parts.every(isWords)) return parts.join('');
  return Children.map(children, (child) =>
    isWords(child) ? createElement('span', null, child) : child,
  );
};
