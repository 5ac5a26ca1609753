import type { ReactNode } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

interface Props {
  /** Its background colours the pointer as well. */
  style?: StyleProp<ViewStyle>;
  bubbleHidden?: boolean;
  /** A solid pointer in place of an outlined one. */
  bubbleFilled?: boolean;
  /** How far the pointer stands from the left edge. */
  bubblePosition?: DimensionValue;
  children?: ReactNode;
}

/** A box with a pointer to what is above it. */
export default function SpeechBubble({
  style,
  bubbleHidden,
  bubbleFilled,
  bubblePosition = '50%',
  children,
}: Props) {
  const color = StyleSheet.flatten(style)?.backgroundColor ?? 'gainsboro';
  return (
    <View style={[styles.box, style]}>
      {!bubbleHidden && (
        <View style={[styles.pointer, { left: bubblePosition, borderBottomColor: color }]}>
          {!bubbleFilled && <View style={styles.inside} />}
        </View>
      )}
      {children}
    </View>
  );
}

const triangle = {
  width: 0,
  height: 0,
  borderLeftWidth: 15,
  borderRightWidth: 15,
  borderLeftColor: 'transparent',
  borderRightColor: 'transparent',
} as const;

const styles = StyleSheet.create({
  box: { marginTop: 16, borderWidth: 1, borderColor: '#E5E9F2', borderRadius: 10 },
  pointer: { ...triangle, position: 'absolute', top: -16, borderBottomWidth: 16 },
  inside: {
    ...triangle,
    position: 'absolute',
    top: 2,
    left: -15,
    borderBottomWidth: 15,
    borderBottomColor: 'white',
  },
});
