import type { Ref } from 'react';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';

interface Props extends ViewProps {
  ref?: Ref<View>;
  /** Given by the list, and of no use here. */
  index?: number;
}

/** The frame of a row in a `FlashList`, for its `CellRendererComponent`. */
export default function ListCell({ index: _, onLayout, ...props }: Props) {
  const tellSize = (event: LayoutChangeEvent) => {
    try {
      onLayout?.(event);
    } catch {
      // The list has become shorter, and no longer knows the row that is about to go.
    }
  };
  return <View {...props} onLayout={tellSize} />;
}
