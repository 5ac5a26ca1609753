import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { radii, space } from '@/theme';
import Shimmer from '../loading/Shimmer';
import { PlaceholderHeightContext } from './sectionEvents';

/** How high one block of the placeholder may be; a taller section has several. */
const MAX_BLOCK_HEIGHT = 400;

/** Where the blocks of a placeholder begin. */
const blockTopsIn = (expectedHeight: number) =>
  Array.from(
    { length: Math.ceil(expectedHeight / MAX_BLOCK_HEIGHT) },
    (_, index) => index * MAX_BLOCK_HEIGHT,
  );

interface Props {
  /** The section hasn't begun to load: a quick finger scrolls to it before that. */
  isStill?: boolean;
}

const loadingProps = { role: 'progressbar', accessible: true, 'aria-label': 'Memuat' } as const;
const waitingProps = { 'aria-hidden': true };

/** The placeholder of a section that isn't loaded yet. */
export default function SectionPlaceholder({ isStill }: Props) {
  const expectedHeight = useContext(PlaceholderHeightContext);
  if (!expectedHeight) return null;
  return (
    <View
      {...(isStill ? waitingProps : loadingProps)}
      style={[styles.placeholder, { height: expectedHeight }]}
    >
      <Shimmer isStill={isStill} width="45%" height={20} style={styles.title} />
      {blockTopsIn(expectedHeight).map((top) => (
        <Shimmer key={top} isStill={isStill} height="auto" radius={radii.md} style={styles.block} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // A divider is so low that nothing of this placeholder fits, and all of it is cut off.
  placeholder: { overflow: 'hidden', gap: space.md, paddingHorizontal: space.lg },
  title: { marginTop: space.xl },
  block: { flex: 1 },
});
