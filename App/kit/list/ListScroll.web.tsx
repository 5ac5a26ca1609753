import { flushSync } from 'react-dom';
import { ScrollView, type ScrollViewProps } from 'react-native';

/**
 * Renders the next rows together with the scrolled page. By itself, React renders them in a later
 * task, which browsers put off while a finger moves the page: meanwhile the list turned white.
 */
export function ListScroll({ onScroll, ...props }: ScrollViewProps) {
  return (
    <ScrollView
      // Without a number, `onScroll` runs only when the page begins to move and when it stops.
      scrollEventThrottle={1}
      {...props}
      onScroll={(event) => flushSync(() => onScroll?.(event))}
    />
  );
}
