import type { ShownProps } from './shownProps';

/**
 * A browser forgets how far a list was scrolled once it is taken out of the layout. Where it can, it
 * leaves the styles of all that is hidden as they are, which takes less time than to hide each part.
 */
export default function Shown({ isShown, children }: ShownProps) {
  // What lies in something hidden stays so.
  const visibility = isShown ? 'inherit' : 'hidden';
  const contentVisibility = isShown ? 'visible' : 'hidden';
  return (
    <div
      style={{
        display: 'flex',
        flexDirection: 'column',
        flex: 1,
        minHeight: 0,
        visibility,
        contentVisibility,
      }}
    >
      {children}
    </div>
  );
}
