import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DOUBLE_TAP_MS } from './useIsSettled';

interface Props {
  isInFront?: boolean;
  children: ReactNode;
}

/**
 * Takes no taps for a moment after it has come to the front. The second half of a double tap was
 * meant for the screen before.
 */
export default function DoubleTapGuard({ isInFront = true, children }: Props) {
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    if (!isInFront) return;
    const timer = setTimeout(() => setIsSettled(true), DOUBLE_TAP_MS);
    return () => {
      clearTimeout(timer);
      setIsSettled(false);
    };
  }, [isInFront]);
  return (
    <View style={styles.all}>
      {children}
      {/* A text, since the browser lets a double tap select what lies below anything else. */}
      {isInFront && !isSettled && (
        <Text accessible={false} selectable={false} style={styles.cover} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  // Above all that lifts itself, such as the page's bar and its messages.
  cover: { ...StyleSheet.absoluteFill, zIndex: 11 },
});
