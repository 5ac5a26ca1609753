import { type ReactNode, Suspense } from 'react';
import { View } from 'react-native';
import { dimensions } from '@/theme';
import SectionBoundary from './SectionBoundary';
import SectionPlaceholder from './SectionPlaceholder';
import { PlaceholderHeightContext } from './sectionEvents';
import { useIsNear } from './useIsNear';

interface Props {
  /** About as high as the section will be. */
  expectedHeight: number;
  /** The section is on the screen from the start, and doesn't wait to come near. */
  isFirst?: boolean;
  children: ReactNode;
}

/**
 * Sections are built when they are a screen away, so that they are ready when the shopper arrives.
 */
const NEAR = dimensions.height * 2;

/** Shows a placeholder until the section comes near the screen, and builds the section then. */
export default function LaterSection({ expectedHeight, isFirst, children }: Props) {
  const { view, isNear } = useIsNear(NEAR, isFirst);
  return (
    <View ref={view} collapsable={false}>
      <PlaceholderHeightContext value={expectedHeight}>
        {isNear ? (
          <SectionBoundary>
            <Suspense fallback={<SectionPlaceholder />}>{children}</Suspense>
          </SectionBoundary>
        ) : (
          <SectionPlaceholder isStill />
        )}
      </PlaceholderHeightContext>
    </View>
  );
}
