import { useContext, useEffect, useRef, useState } from 'react';
import type { ViewInstance } from 'react-native';
import { SectionPageContext } from './sectionPlace';

/** Whether the shopper has ever come so near to a part of the page, which takes the reference. */
export function useIsNear(distance: number, isFirst = false) {
  const page = useContext(SectionPageContext);
  const place = useRef<ViewInstance>(null);
  const [isNear, setIsNear] = useState(isFirst || !page);

  useEffect(() => {
    if (isNear) return;
    return page?.looks.add(() =>
      place.current?.measureInWindow((_x, y, width) => {
        // A page behind another one has no size.
        if (width && y < distance) setIsNear(true);
      }),
    );
  }, [page, isNear, distance]);

  return { place, isNear };
}
