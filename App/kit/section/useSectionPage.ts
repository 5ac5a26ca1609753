import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { firstScreen } from '../loading/firstScreen';
import { createSectionEvents } from './sectionPlace';

/** How far the page is scrolled before its sections look again whether they are near. */
const STEP = 40;

/** Tells the parts of a scrolling page when to look whether they are near. */
export function useSectionPage() {
  const [page] = useState(createSectionEvents);
  const state = useRef({ isSettled: false, lookedAt: 0 });
  useEffect(() => {
    firstScreen.whenOver().then(() => {
      state.current.isSettled = true;
      page.looks.tell();
    });
  }, [page]);

  const look = () => {
    if (state.current.isSettled) page.looks.tell();
  };
  return {
    page,
    /** The page's content has another size. */
    look,
    /** The page is scrolled. */
    follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { y } = nativeEvent.contentOffset;
      if (Math.abs(y - state.current.lookedAt) < STEP) return;
      state.current = { isSettled: true, lookedAt: y };
      look();
    },
  };
}
