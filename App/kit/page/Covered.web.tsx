import type { CSSProperties } from 'react';
import type { CoveredProps } from './coveredProps';

/**
 * A browser forgets how far a list was scrolled once it is taken out of the layout. `visibility` is
 * only for browsers without `content-visibility`: every element inherits it, so on a slow phone it
 * takes long to show a screen.
 */
const hasContentVisibility = Boolean(globalThis.CSS?.supports?.('content-visibility', 'hidden'));

const shownStyle: CSSProperties = hasContentVisibility
  ? { contentVisibility: 'visible' }
  : { visibility: 'inherit' };
const hiddenStyle: CSSProperties = hasContentVisibility
  ? { contentVisibility: 'hidden' }
  : // The shown tab of a covered screen inherits this, and is hidden too.
    { visibility: 'hidden' };

/** False, so that the lists of a covered screen stay scrolled as they were. */
export const detachPreviousScreen = false;

export default function Covered({ isCovered, children }: CoveredProps) {
  return (
    <div
      style={{
        display: 'flex',
        flexDirection: 'column',
        flex: 1,
        minHeight: 0,
        ...(isCovered ? hiddenStyle : shownStyle),
      }}
    >
      {children}
    </div>
  );
}
