import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Smaller moves tell nothing. */
const LEAST = 10;

/** Whether the shopper is scrolling down, and the end of the page is not reached. */
export function useScrollingOn() {
  const [isScrollingOn, setIsScrollingOn] = useState(false);
  const before = useRef(0);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const { y } = contentOffset;
    const left = contentSize.height - layoutMeasurement.height - y;
    if (Math.abs(y - before.current) < LEAST && left > LEAST) return;
    setIsScrollingOn(y > before.current && left > LEAST);
    before.current = y;
  };
  return { isScrollingOn, onScroll };
}
