import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { radii, space } from '@/theme';
import Shimmer from '../loading/Shimmer';
import { PlaceholderHeightContext } from './sectionPlace';

/** How high one block of a tall section may be. */
const MOST = 400;

/** Where the blocks of a section begin. */
const topsIn = (room: number) =>
  Array.from({ length: Math.ceil(room / MOST) }, (_, place) => place * MOST);

interface Props {
  /** The section hasn't begun to load. A quick finger gets there before it has. */
  isStill?: boolean;
}

const loadingProps = { role: 'progressbar', accessible: true, 'aria-label': 'Memuat' } as const;
const waitingProps = { 'aria-hidden': true };

/** Stands in the place of a section that is on its way. */
export default function SectionRoom({ isStill }: Props) {
  const room = useContext(PlaceholderHeightContext);
  if (!room) return null;
  return (
    <View {...(isStill ? waitingProps : loadingProps)} style={[styles.room, { height: room }]}>
      <Shimmer isStill={isStill} width="45%" height={20} style={styles.title} />
      {topsIn(room).map((top) => (
        <Shimmer key={top} isStill={isStill} height="auto" radius={radii.md} style={styles.block} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // A divider is so low that nothing of this placeholder fits, and all of it is cut off.
  room: { overflow: 'hidden', gap: space.md, paddingHorizontal: space.lg },
  title: { marginTop: space.xl },
  block: { flex: 1 },
});
