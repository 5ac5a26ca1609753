import { Animated, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { colors, radii } from '@/theme';
import { usePulse } from '../motion/usePulse';

interface Props {
  width?: DimensionValue;
  height?: DimensionValue;
  radius?: number;
  /** Without the pulse, for content that hasn't begun to load. */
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
  const pulse = usePulse(isStill);
  return (
    <Animated.View
      aria-hidden
      style={[
        { width, height, borderRadius: radius, backgroundColor: colors.lightGrey },
        pulse,
        style,
      ]}
    />
  );
}
