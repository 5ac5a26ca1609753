import type { CSSProperties } from 'react';
import type { CoveredProps } from './coveredProps';

/**
 * A browser forgets how far a list was scrolled once it is taken out of the layout. `visibility` is
 * for browsers that know no better: each part of a screen inherits it, so that to show a long one
 * takes a slow phone more time than all else about the tap.
 */
const knowsBetter = Boolean(globalThis.CSS?.supports?.('content-visibility', 'hidden'));

const shown: CSSProperties = knowsBetter
  ? { contentVisibility: 'visible' }
  : { visibility: 'inherit' };
const hidden: CSSProperties = knowsBetter
  ? { contentVisibility: 'hidden' }
  : // What lies in something hidden stays so.
    { visibility: 'hidden' };

/** The lists of a covered screen stay scrolled as they were. */
export const detachPreviousScreen = false;

export default function Covered({ isCovered, children }: CoveredProps) {
  return (
    <div
      style={{
        display: 'flex',
        flexDirection: 'column',
        flex: 1,
        minHeight: 0,
        ...(isCovered ? hidden : shown),
      }}
    >
      {children}
    </div>
  );
}
