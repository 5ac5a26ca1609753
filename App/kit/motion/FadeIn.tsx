import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { movesNatively } from './nativeDriver';

const DURATION = 1000;
/** How far away it starts. */
const distances = { below: 500, right: 20 };

interface Props {
  from: keyof typeof distances;
  /** In milliseconds. */
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Moves to its place when it mounts, fast at first, then slower. */
export default function FadeIn({ from, delay = 0, style, children }: Props) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const easing = Easing.out(Easing.exp);
    const animation = Animated.timing(progress, {
      toValue: 1,
      duration: DURATION,
      delay,
      easing,
      useNativeDriver: movesNatively,
    });
    animation.start();
    return () => animation.stop();
  }, [progress, delay]);
  const distance = progress.interpolate({ inputRange: [0, 1], outputRange: [distances[from], 0] });
  const transform = from === 'below' ? [{ translateY: distance }] : [{ translateX: distance }];
  return (
    <Animated.View style={[style, { opacity: progress, transform }]}>{children}</Animated.View>
  );
}
