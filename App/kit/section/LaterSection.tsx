import { type ReactNode, Suspense, useContext, useEffect, useRef, useState } from 'react';
import { View, type ViewInstance } from 'react-native';
import { dimensions } from '@/theme';
import SectionBoundary from './SectionBoundary';
import SectionRoom from './SectionRoom';
import { SectionPageContext, SectionPlaceContext } from './sectionPlace';

interface Props {
  /** About as high as the section will be. */
  room: number;
  /** The section is on the screen from the start, and doesn't wait to come near. */
  isFirst?: boolean;
  /** The section's shape moves while it waits. Others wait out of sight, where it rests. */
  isInSight?: boolean;
  children: ReactNode;
}

/**
 * Sections are built when they are a screen away, so that they are ready when the shopper arrives.
 */
const NEAR = dimensions.height * 2;
/** The part of a section that has to be on the screen for it to count as seen. */
const SEEN = 0.1;

/** Keeps the room of a section, and builds it when it comes near the screen. */
export default function LaterSection({ room, isFirst, isInSight, children }: Props) {
  const page = useContext(SectionPageContext);
  const place = useRef<ViewInstance>(null);
  const [isNear, setIsNear] = useState(isFirst || !page);
  const [isSeen, setIsSeen] = useState(!page);

  useEffect(() => {
    if (isSeen) return;
    return page?.looks.add((hasMoved) =>
      place.current?.measureInWindow((_x, y, width, height) => {
        // A page behind another one has no size.
        if (!width) return;
        if (y < NEAR) setIsNear(true);
        const shown = Math.min(y + height, dimensions.height) - Math.max(y, 0);
        if (hasMoved && height && shown >= height * SEEN) setIsSeen(true);
      }),
    );
  }, [page, isSeen]);

  return (
    <View ref={place} collapsable={false}>
      <SectionPlaceContext value={{ room, isSeen }}>
        {isNear ? (
          <SectionBoundary>
            <Suspense fallback={<SectionRoom />}>{children}</Suspense>
          </SectionBoundary>
        ) : (
          <SectionRoom isStill={!isInSight} />
        )}
      </SectionPlaceContext>
    </View>
  );
}
