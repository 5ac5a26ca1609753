import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { monotonicNow } from '@/basics/clock';
import { SectionEventsContext } from '@/kit/section/sectionEvents';
import { dimensions } from '@/theme';

/** The pause between two calls while the shopper stays near the mark, in milliseconds. */
const PAUSE = 5000;

/**
 * Stands below the last loaded part, and calls `onNear` each time that the shopper comes near it.
 * Scrolling on there calls it again after a pause: on a short page, the mark is always near.
 */
export default function NearMark({ onNear }: { onNear: () => void }) {
  const page = useContext(SectionEventsContext);
  const mark = useRef<ViewInstance>(null);
  const calledAt = useRef(Number.NEGATIVE_INFINITY);
  const look = () =>
    mark.current?.measureInWindow((_x, y, width) => {
      // A page behind another one has no size.
      if (!width) return;
      const isNear = y < dimensions.height * 1.5;
      if (isNear && monotonicNow() - calledAt.current < PAUSE) return;
      calledAt.current = isNear ? monotonicNow() : Number.NEGATIVE_INFINITY;
      if (isNear) onNear();
    });
  const lookAgain = useEffectEvent(look);
  useEffect(() => page?.positionChecks.add(() => lookAgain()), [page]);
  return <View ref={mark} collapsable={false} onLayout={look} style={{ height: 1 }} />;
}
