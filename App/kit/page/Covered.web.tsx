import { type CSSProperties, useState } from 'react';
import { type CoveredProps, MarkEmpty } from './coveredProps';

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

/**
 * What is hidden isn't laid out, and until it is, browsers hold on to all that was removed there. Where
 * next to nothing is left, `visibility` costs nothing.
 */
const emptied: CSSProperties = { visibility: 'hidden' };

export default function Covered({ isCovered, children }: CoveredProps) {
  const [isEmpty, setIsEmpty] = useState(false);
  return (
    <div
      style={{
        display: 'flex',
        flexDirection: 'column',
        flex: 1,
        minHeight: 0,
        ...(!isCovered ? shown : isEmpty ? emptied : hidden),
      }}
    >
      <MarkEmpty value={setIsEmpty}>{children}</MarkEmpty>
    </div>
  );
}
