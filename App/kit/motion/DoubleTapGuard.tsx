import { type ReactNode, useContext } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IsOnTop } from '@/theme/SaidText';
import { useIsSettled } from './useIsSettled';

/**
 * Takes no taps for a moment when a page or a dialog comes to the front, and when the one that lay over it
 * goes: the second half of a double tap was meant for that.
 */
export default function DoubleTapGuard({ children }: { children: ReactNode }) {
  const isOnTop = useContext(IsOnTop);
  const isSettled = useIsSettled(isOnTop);
  return (
    <View style={styles.all}>
      {children}
      {/* A text, since the browser lets a double tap select what lies below anything else. */}
      {isOnTop && !isSettled && <Text accessible={false} selectable={false} style={styles.cover} />}
    </View>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  // Above all that lifts itself, such as the page's bar and its messages.
  cover: { ...StyleSheet.absoluteFill, zIndex: 11 },
});
