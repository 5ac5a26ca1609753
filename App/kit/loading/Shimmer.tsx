import { useEffect, useState } from 'react';
import { Animated, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { colors, radii } from '@/theme';
import { movesNatively } from '../motion/nativeDriver';

interface Props {
  width?: DimensionValue;
  height?: DimensionValue;
  radius?: number;
  /** For what hasn't begun to load: the shape alone. */
  isStill?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Holds the place of something that is still loading. */
export default function Shimmer({
  width = '100%',
  height = 16,
  radius = radii.sm,
  isStill,
  style,
}: Props) {
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    if (isStill) return;
    const to = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: 700,
        useNativeDriver: movesNatively,
        isInteraction: false,
      });
    const pulse = Animated.loop(Animated.sequence([to(0.4), to(1)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity, isStill]);

  return (
    <Animated.View
      aria-hidden
      style={[
        { width, height, borderRadius: radius, backgroundColor: colors.lightGrey, opacity },
        style,
      ]}
    />
  );
}
