import { isValidElement, type ReactNode } from 'react';

/** What is written in a text, and in the texts inside it. */
export function wordsIn(node: ReactNode): string {
  if (Array.isArray(node)) return node.map(wordsIn).join('');
  if (isValidElement<{ children?: ReactNode }>(node)) return wordsIn(node.props.children);
  return typeof node === 'string' || typeof node === 'number' ? String(node) : '';
}
