import { Animated } from 'react-native';
import { movesNatively } from './nativeDriver';

/** Moves a value; `onArrival` runs unless something else moves the value before. */
export function moveTo(
  value: Animated.Value,
  toValue: number,
  duration: number,
  onArrival?: () => void,
) {
  Animated.timing(value, { toValue, duration, useNativeDriver: movesNatively }).start(
    ({ finished }) => {
      if (finished) onArrival?.();
    },
  );
}
