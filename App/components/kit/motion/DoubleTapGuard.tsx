import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

/** Longer than an impatient shopper takes for a second tap, shorter than for a look. */
const COVERED_MS = 300;

interface Props {
  isInFront?: boolean;
  children: ReactNode;
}

/**
 * Fills its place, and lies under a cover for a moment whenever it has come to the front: the
 * second half of a double tap was meant for what lay there before.
 */
export default function DoubleTapGuard({ isInFront = true, children }: Props) {
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    if (!isInFront) return;
    const timer = setTimeout(() => setIsSettled(true), COVERED_MS);
    return () => {
      clearTimeout(timer);
      setIsSettled(false);
    };
  }, [isInFront]);
  return (
    <View style={styles.all}>
      {children}
      {/* A text, since the browser lets a double tap select what lies below anything else. */}
      {isInFront && !isSettled && <Text selectable={false} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 } });
