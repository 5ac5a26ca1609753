import type { ReactNode } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { useAppDimensions } from '@/kit/page/useAppDimensions';
import { space } from '@/theme';

interface Props {
  /**
   * The place that the bubble explains. The bubble is shown above or below it, where there is more
   * room.
   */
  place: LayoutRectangle;
  maxWidth?: number;
  children: ReactNode;
}

const GAP = 16;
const ARROW = 16;
const CORNER = 10;

/** A white box with an arrow that points at a place on the screen. */
export default function Bubble({ place, maxWidth, children }: Props) {
  const appSize = useAppDimensions();
  const isBelow = place.y < appSize.height / 2;
  const side = isBelow
    ? { top: place.y + place.height + GAP }
    : { top: place.y - GAP, transform: [{ translateY: '-100%' as const }] };
  // Measured from the nearer edge of the screen.
  const middle = place.x + place.width / 2;
  const isLeft = middle < appSize.width / 2;
  const distance = isLeft ? middle : appSize.width - middle;
  const arrow = Math.max(distance - space.lg - ARROW / 2, CORNER);
  return (
    <View
      style={[
        styles.bubble,
        side,
        maxWidth !== undefined && [{ maxWidth }, isLeft ? styles.fromLeft : styles.fromRight],
      ]}
    >
      <View
        style={[
          styles.arrow,
          isLeft ? { left: arrow } : { right: arrow },
          isBelow ? styles.up : styles.down,
        ]}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    right: space.lg,
    left: space.lg,
    padding: space.lg,
    borderRadius: CORNER,
    backgroundColor: 'white',
  },
  arrow: {
    position: 'absolute',
    width: ARROW,
    height: ARROW,
    borderRadius: 3,
    backgroundColor: 'white',
    transform: [{ rotate: '45deg' }],
  },
  fromLeft: { right: 'auto' },
  fromRight: { left: 'auto' },
  up: { top: -ARROW / 2 + 2 },
  down: { bottom: -ARROW / 2 + 2 },
});
