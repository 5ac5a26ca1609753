import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { SectionPageContext } from '@/kit/section/sectionPlace';
import { dimensions } from '@/theme';

/** Stands below the last loaded part, and calls `onNear` each time that the shopper comes near it. */
export default function NearMark({ onNear }: { onNear: () => void }) {
  const page = useContext(SectionPageContext);
  const place = useRef<View>(null);
  const wasNear = useRef(false);
  const look = () =>
    place.current?.measureInWindow((_x, y, width) => {
      // A page behind another one has no size.
      if (!width) return;
      const isNear = y < dimensions.height * 1.5;
      if (isNear && !wasNear.current) onNear();
      wasNear.current = isNear;
    });
  const lookAgain = useEffectEvent(look);
  useEffect(() => page?.looks.add(() => lookAgain()), [page]);
  return <View ref={place} collapsable={false} onLayout={look} style={{ height: 1 }} />;
}
