import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { SectionPageContext } from '@/components/kit/section/sectionPlace';
import { dimensions } from '@/theme';

/** Stands below the last loaded part, and calls `onNear` when the shopper comes near it. */
export default function NearMark({ onNear }: { onNear: () => void }) {
  const page = useContext(SectionPageContext);
  const place = useRef<View>(null);
  const tell = useEffectEvent(onNear);
  useEffect(
    () =>
      page?.looks.add(() =>
        place.current?.measureInWindow((_x, y, width) => {
          // A page behind another one has no size.
          if (width && y < dimensions.height * 1.5) tell();
        }),
      ),
    [page],
  );
  return <View ref={place} collapsable={false} style={{ height: 1 }} />;
}
