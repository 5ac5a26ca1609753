import type { ShownProps } from './shownProps';

/** A browser forgets how far a list was scrolled once it is taken out of the layout. */
export default function Shown({ isShown, children }: ShownProps) {
  // What lies in something hidden stays so.
  const visibility = isShown ? 'inherit' : 'hidden';
  return (
    <div style={{ display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0, visibility }}>
      {children}
    </div>
  );
}
