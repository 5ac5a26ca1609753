import type { Ref } from 'react';
import type { LayoutChangeEvent, ViewInstance, ViewProps } from 'react-native';

export interface CellProps extends ViewProps {
  ref?: Ref<ViewInstance>;
  /** The row's place in its list; only browsers need it. */
  index?: number;
}

export function reportSize(
  event: Pick<LayoutChangeEvent, 'nativeEvent'>,
  onLayout: ViewProps['onLayout'],
) {
  try {
    onLayout?.(event as LayoutChangeEvent);
  } catch {
    // The list throws when it has become shorter, and this row is about to be removed.
  }
}
