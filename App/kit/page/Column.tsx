import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { dimensions } from '@/theme';

interface Props {
  children: ReactNode;
  /** What shows at its sides. */
  style?: StyleProp<ViewStyle>;
}

/**
 * Keeps the app as wide as it was at its start, because `dimensions` never change. When a phone is
 * unfolded, there is room at the sides. When it is folded again, everything is drawn a little
 * smaller.
 */
export default function Column({ children, style }: Props) {
  const { width } = useWindowDimensions();
  const scale = Math.min(1, width / dimensions.width);
  const side = Math.max(0, (width - dimensions.width) / 2);
  return (
    <View style={[styles.window, style, { paddingLeft: side }]}>
      <View style={[styles.column, { height: `${100 / scale}%`, transform: [{ scale }] }]}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  column: { width: dimensions.width, overflow: 'hidden', transformOrigin: 'top left' },
});
