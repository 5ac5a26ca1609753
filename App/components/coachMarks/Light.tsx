import type { ReactNode } from 'react';
import {
  type LayoutRectangle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

interface Props {
  place: LayoutRectangle;
  radius: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Farther than any screen reaches. */
const REACH = 1500;

/**
 * Dims all but one place with a huge border around it, as Android can't draw such a wide shadow
 * before version 9. Without the `overflow`, iOS would create a bitmap as large as the border.
 */
export default function Light({ place: { x, y, width, height }, radius, style, children }: Props) {
  const darkFrame = {
    left: x - REACH,
    top: y - REACH,
    width: width + 2 * REACH,
    height: height + 2 * REACH,
    borderRadius: radius + REACH,
  };
  return (
    <>
      <View style={[styles.dark, darkFrame]} />
      <View style={[styles.light, { left: x, top: y, width, height, borderRadius: radius }, style]}>
        {children}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  dark: {
    position: 'absolute',
    overflow: 'hidden',
    borderWidth: REACH,
    borderColor: 'rgba(0, 0, 0, 0.7)',
  },
  light: { position: 'absolute' },
});
