import { StyleSheet, View } from 'react-native';
import { radii, space } from '@/theme';
import Shimmer from '../loading/Shimmer';
import { useSectionPlace } from './sectionPlace';

/** How high one block of a tall section may be. */
const MOST = 400;

interface Props {
  /** The section hasn't begun to load. A quick finger gets there before it has. */
  isStill?: boolean;
}

const loading = { role: 'progressbar', accessible: true, 'aria-label': 'Memuat' } as const;
const waiting = { 'aria-hidden': true };

/** Stands in the place of a section that is on its way. */
export default function SectionRoom({ isStill }: Props) {
  const { room } = useSectionPlace();
  if (!room) return null;
  return (
    <View {...(isStill ? waiting : loading)} style={[styles.room, { height: room }]}>
      <Shimmer isStill={isStill} width="45%" height={20} />
      {Array.from({ length: Math.ceil(room / MOST) }, (_, place) => (
        <Shimmer
          // biome-ignore lint/suspicious/noArrayIndexKey: a block is its place
          key={place}
          isStill={isStill}
          height="auto"
          radius={radii.md}
          style={styles.block}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { gap: space.md, paddingTop: space.xl, paddingHorizontal: space.lg },
  block: { flex: 1 },
});
