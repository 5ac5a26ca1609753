import { type ReactNode, useContext, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { IsOnTop } from '@/theme/IsOnTop';

/** Longer than a double tap, and too short to be noticed. */
const DOUBLE_TAP_MS = 300;

interface Props {
  /** Changes when something else takes the place of what was there. */
  step?: string | number | boolean | null;
  /** Without it, the guard fills the page or the dialog. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Ignores taps for a moment after a page or a dialog has come to the front, or after `step` has
 * changed: the second half of a double tap was meant for what was there before.
 */
export default function DoubleTapGuard({ step, style, children }: Props) {
  const isOnTop = useContext(IsOnTop);
  const shown = `${isOnTop} ${step}`;
  const [settled, setSettled] = useState<string | null>(null);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(shown), DOUBLE_TAP_MS);
    return () => {
      clearTimeout(timer);
      setSettled(null);
    };
  }, [shown]);
  const isSettled = settled === shown;
  return (
    <View
      // A slow phone may render the cover only after the second tap, which then hits a control.
      onStartShouldSetResponderCapture={() => !isSettled}
      style={style ?? styles.all}
    >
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
