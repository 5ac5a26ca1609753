import { isValidElement, type ReactNode } from 'react';

/** The words of a text component, including those of the components inside it. */
export function wordsIn(node: ReactNode): string {
  if (Array.isArray(node)) return node.map(wordsIn).join('');
  if (isValidElement<{ children?: ReactNode }>(node)) return wordsIn(node.props.children);
  return typeof node === 'string' || typeof node === 'number' ? String(node) : '';
}
