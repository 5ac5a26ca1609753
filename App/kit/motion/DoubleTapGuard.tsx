import { type ReactNode, useContext } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IsOnTop } from '@/theme/IsOnTop';
import { useIsSettled } from './useIsSettled';

interface Props {
  /** Changes when something else takes the place of what was there. */
  step?: unknown;
  children: ReactNode;
}

/**
 * Ignores taps for a moment after a page, a dialog or the next step of one has come to the front:
 * the second half of a double tap was meant for what was there before.
 */
export default function DoubleTapGuard({ step, children }: Props) {
  const isOnTop = useContext(IsOnTop);
  const isSettled = useIsSettled(`${isOnTop} ${step}`);
  return (
    <View style={styles.all}>
      {children}
      {/* A text: through any other cover, a browser's double tap selects the text below. */}
      {isOnTop && !isSettled && <Text accessible={false} selectable={false} style={styles.cover} />}
    </View>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  // Above everything with a `zIndex`, such as the page's bar and its messages.
  cover: { ...StyleSheet.absoluteFill, zIndex: 11 },
});
