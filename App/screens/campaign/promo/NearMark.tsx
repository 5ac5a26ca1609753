import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { runningTime } from '@/basics/clock';
import { SectionPageContext } from '@/kit/section/sectionPlace';
import { dimensions } from '@/theme';

/** How long what has brought nothing rests, in milliseconds. */
const PAUSE = 5000;

/**
 * Stands below the last loaded part, and calls `onNear` each time that the shopper comes near it. Who
 * scrolls on there asks again after a while: a short page has no place that is far from it.
 */
export default function NearMark({ onNear }: { onNear: () => void }) {
  const page = useContext(SectionPageContext);
  const place = useRef<ViewInstance>(null);
  const toldAt = useRef(Number.NEGATIVE_INFINITY);
  const look = () =>
    place.current?.measureInWindow((_x, y, width) => {
      // A page behind another one has no size.
      if (!width) return;
      const isNear = y < dimensions.height * 1.5;
      if (isNear && runningTime() - toldAt.current < PAUSE) return;
      toldAt.current = isNear ? runningTime() : Number.NEGATIVE_INFINITY;
      if (isNear) onNear();
    });
  const lookAgain = useEffectEvent(look);
  useEffect(() => page?.looks.add(() => lookAgain()), [page]);
  return <View ref={place} collapsable={false} onLayout={look} style={{ height: 1 }} />;
}
