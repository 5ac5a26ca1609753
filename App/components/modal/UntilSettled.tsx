import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Longer than an impatient shopper takes for a second tap, shorter than for a look. */
const SETTLED = 350;

/**
 * Takes no tap at first: the second half of a double tap was meant for the control that has opened
 * the modal, not for what has slid below the finger since.
 */
export default function UntilSettled({ children }: { children: ReactNode }) {
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSettled(true), SETTLED);
    return () => clearTimeout(timer);
  }, []);
  return <View style={[styles.all, !isSettled && styles.untouchable]}>{children}</View>;
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  untouchable: { pointerEvents: 'none' },
});
