import { Animated, Easing } from 'react-native';
import { movesNatively } from './nativeDriver';

/** Fast at first, so that a tap shows something in the very next frame. */
const easing = Easing.out(Easing.cubic);

/** Moves a value; `onArrival` runs unless something else moves the value before. */
export function moveTo(
  value: Animated.Value,
  toValue: number,
  duration: number,
  onArrival?: () => void,
) {
  Animated.timing(value, { toValue, duration, easing, useNativeDriver: movesNatively }).start(
    ({ finished }) => {
      if (finished) onArrival?.();
    },
  );
}
