import type { Ref } from 'react';
import type { LayoutChangeEvent, ViewInstance, ViewProps } from 'react-native';

export interface CellProps extends ViewProps {
  ref?: Ref<ViewInstance>;
  /** The row's place in its list; only browsers need it. */
  index?: number;
}

export function tellSize(
  event: Pick<LayoutChangeEvent, 'nativeEvent'>,
  tell: ViewProps['onLayout'],
) {
  try {
    tell?.(event as LayoutChangeEvent);
  } catch {
    // The list has become shorter, and this row is about to be removed.
  }
}
