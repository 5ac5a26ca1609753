import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { movesNatively } from './nativeDriver';

/** The style of a placeholder that fades out and in while its content is loading. */
export function usePulse(isStill = false) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (isStill) return;
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: 700,
        useNativeDriver: movesNatively,
        isInteraction: false,
      });
    const pulse = Animated.loop(Animated.sequence([fadeTo(0.4), fadeTo(1)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity, isStill]);
  return { opacity };
}
