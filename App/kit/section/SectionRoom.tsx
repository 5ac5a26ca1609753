import { StyleSheet, View } from 'react-native';
import { radii, space } from '@/theme';
import Shimmer from '../loading/Shimmer';
import { useSectionPlace } from './sectionPlace';

/** How high one block of a tall section may be. */
const MOST = 400;

/** Stands in the place of a section that is on its way. */
export default function SectionRoom() {
  const { room } = useSectionPlace();
  if (!room) return null;
  return (
    <View role="progressbar" accessible aria-label="Memuat" style={[styles.room, { height: room }]}>
      <Shimmer width="45%" height={20} />
      {Array.from({ length: Math.ceil(room / MOST) }, (_, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a block is its place
        <Shimmer key={place} height="auto" radius={radii.md} style={styles.block} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { gap: space.md, paddingTop: space.xl, paddingHorizontal: space.lg },
  block: { flex: 1 },
});
