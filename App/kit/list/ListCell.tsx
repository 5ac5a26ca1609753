import type { Ref } from 'react';
import { type LayoutChangeEvent, View, type ViewInstance, type ViewProps } from 'react-native';

interface Props extends ViewProps {
  ref?: Ref<ViewInstance>;
  /** The list passes it, but the row doesn't need it. */
  index?: number;
}

function tellSize(event: LayoutChangeEvent, tell: ViewProps['onLayout']) {
  try {
    tell?.(event);
  } catch {
    // The list has become shorter, and this row is about to be removed.
  }
}

/** The frame of a row in a `FlashList`, for its `CellRendererComponent`. */
export default function ListCell({ index: _, onLayout, ...props }: Props) {
  return <View {...props} onLayout={(event) => tellSize(event, onLayout)} />;
}
