import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** A swipe is at least this long in points, or this fast in points per millisecond. */
const DISTANCE = 90;
const SPEED = 0.3;
/** A shorter move is no swipe, however fast: the page has returned to its place. */
const LEAST = 10;
/** A list that hasn't moved for so long has come to rest. */
const REST = 250;

/**
 * Calls `onSwipe` once the list has come to rest: "right" after a move to later entries, for which
 * the finger goes left.
 */
export function useSwipes(onSwipe: (direction: 'right' | 'left') => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const lastSwipeX = useRef(0);
  const lastScroll = useRef({ x: 0, at: 0, speed: 0 });
  useEffect(() => () => clearTimeout(timer.current), []);

  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    const at = performance.now();
    const speed = Math.abs(x - lastScroll.current.x) / Math.max(at - lastScroll.current.at, 1);
    lastScroll.current = { x, at, speed: Math.max(speed, lastScroll.current.speed) };
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      const distance = x - lastSwipeX.current;
      const isFast = lastScroll.current.speed > SPEED;
      lastScroll.current.speed = 0;
      if (Math.abs(distance) <= (isFast ? LEAST : DISTANCE)) return;
      lastSwipeX.current = x;
      onSwipe(distance > 0 ? 'right' : 'left');
    }, REST);
  };
}
