import { flushSync } from 'react-dom';
import { ScrollView, type ScrollViewProps } from 'react-native';

/**
 * Draws the next rows together with the scrolled page. By itself React draws them in a task of its own,
 * which browsers put off while a finger moves the page: the list turned white before its turn came.
 */
export function ListScroll({ onScroll, ...props }: ScrollViewProps) {
  return (
    <ScrollView
      // Without a number it would tell only when the page begins to move, and when it rests.
      scrollEventThrottle={1}
      {...props}
      onScroll={(event) => flushSync(() => onScroll?.(event))}
    />
  );
}
