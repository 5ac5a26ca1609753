import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** A shorter way is no swipe. */
const DISTANCE = 90;
/** A list that hasn't moved for so long has come to rest. */
const REST = 250;

/** Tells which way a list was swiped, once it rests. */
export function useSwipes(onSwipe: (direction: 'right' | 'left') => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const rested = useRef(0);
  useEffect(() => () => clearTimeout(timer.current), []);

  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      const distance = x - rested.current;
      if (Math.abs(distance) <= DISTANCE) return;
      rested.current = x;
      onSwipe(distance > 0 ? 'right' : 'left');
    }, REST);
  };
}
