import { type ReactNode, useContext } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IsOnTop } from '@/theme/IsOnTop';
import { useIsSettled } from './useIsSettled';

/**
 * Ignores taps for a moment after a page or a dialog has come to the front: the second half of a
 * double tap was meant for what was there before.
 */
export default function DoubleTapGuard({ children }: { children: ReactNode }) {
  const isOnTop = useContext(IsOnTop);
  const isSettled = useIsSettled(isOnTop);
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
