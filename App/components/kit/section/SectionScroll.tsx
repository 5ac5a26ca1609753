import { useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
} from 'react-native';
import RefreshControl from '../page/RefreshControl';
import { createSectionPage, SectionPageContext } from './sectionPlace';

interface Props extends Omit<ScrollViewProps, 'refreshControl'> {
  onPull: () => void;
}

/** The first screen comes first; what lies below it waits so many milliseconds. */
const FIRST_SCREEN = 400;
/** So far the page moves between two looks at what is near. */
const STEP = 40;

/** A long page of `LaterSection`s, each built when it comes near the screen. */
export default function SectionScroll({ onPull, onScroll, children, ...props }: Props) {
  const [page] = useState(createSectionPage);
  const state = useRef({ isSettled: false, hasMoved: false, lookedAt: 0 });

  const look = () => {
    if (state.current.isSettled) page.looks.tell(state.current.hasMoved);
  };
  useEffect(() => {
    const timer = setTimeout(() => {
      state.current.isSettled = true;
      page.looks.tell(state.current.hasMoved);
    }, FIRST_SCREEN);
    return () => clearTimeout(timer);
  }, [page]);

  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    onScroll?.(event);
    const { y } = event.nativeEvent.contentOffset;
    if (Math.abs(y - state.current.lookedAt) < STEP) return;
    state.current = { isSettled: true, hasMoved: true, lookedAt: y };
    look();
  };

  const pull = () => {
    onPull();
    page.pulls.tell();
  };

  return (
    <SectionPageContext value={page}>
      <ScrollView
        {...props}
        scrollEventThrottle={16}
        onScroll={follow}
        onContentSizeChange={look}
        refreshControl={<RefreshControl refreshing={false} onRefresh={pull} />}
        // What the shopper looks at stays where it is while sections above it grow.
        maintainVisibleContentPosition={{ minIndexForVisible: 0 }}
      >
        {children}
      </ScrollView>
    </SectionPageContext>
  );
}
