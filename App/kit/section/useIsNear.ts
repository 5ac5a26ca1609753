import { useContext, useEffect, useRef, useState } from 'react';
import type { ViewInstance } from 'react-native';
import { SectionEventsContext } from './sectionEvents';

/** Whether the returned `view` was ever less than `distance` below the window's top. */
export function useIsNear(distance: number, isFirst = false) {
  const page = useContext(SectionEventsContext);
  const view = useRef<ViewInstance>(null);
  const [isNear, setIsNear] = useState(isFirst || !page);

  useEffect(() => {
    if (isNear) return;
    return page?.positionChecks.add(() =>
      view.current?.measureInWindow((_x, y, width) => {
        // A page behind another one has no size.
        if (width && y < distance) setIsNear(true);
      }),
    );
  }, [page, isNear, distance]);

  return { view, isNear };
}
