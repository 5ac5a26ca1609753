import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { firstScreen } from '../loading/firstScreen';
import { createSectionEvents } from './sectionEvents';

/** How far the page is scrolled before its sections check again whether they are near. */
const STEP = 40;

/** Tells the sections of a scrolling page when to check whether they are near the screen. */
export function useSectionPage() {
  const [page] = useState(createSectionEvents);
  const state = useRef({ isSettled: false, lookedAt: 0 });
  useEffect(() => {
    firstScreen.whenOver().then(() => {
      state.current.isSettled = true;
      page.positionChecks.notify();
    });
  }, [page]);

  const handleLayout = () => {
    if (state.current.isSettled) page.positionChecks.notify();
  };
  return {
    page,
    /** Call this when the page's content has another size. */
    handleLayout,
    /** Call this when the page is scrolled. */
    handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { y } = nativeEvent.contentOffset;
      if (Math.abs(y - state.current.lookedAt) < STEP) return;
      state.current = { isSettled: true, lookedAt: y };
      handleLayout();
    },
  };
}
