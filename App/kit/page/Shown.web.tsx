import type { CSSProperties } from 'react';
import type { ShownProps } from './shownProps';

/**
 * A browser forgets how far a list was scrolled once it is taken out of the layout. `visibility` is
 * for browsers that know no better: each part of a screen inherits it, so that to show a long one
 * takes a slow phone more time than all else about the tap.
 */
const lookOf: (isShown: boolean) => CSSProperties = globalThis.CSS?.supports?.(
  'content-visibility',
  'hidden',
)
  ? (isShown) => ({ contentVisibility: isShown ? 'visible' : 'hidden' })
  : // What lies in something hidden stays so.
    (isShown) => ({ visibility: isShown ? 'inherit' : 'hidden' });

export default function Shown({ isShown, children }: ShownProps) {
  return (
    <div
      style={{
        display: 'flex',
        flexDirection: 'column',
        flex: 1,
        minHeight: 0,
        ...lookOf(isShown),
      }}
    >
      {children}
    </div>
  );
}
