import { StyleSheet, View } from 'react-native';
import { radii, space } from '@/theme';
import Shimmer from '../loading/Shimmer';
import { useSectionPlace } from './sectionPlace';

/** Stands in the place of a section that is on its way. */
export default function SectionRoom() {
  const { room } = useSectionPlace();
  if (!room) return null;
  return (
    <View role="progressbar" aria-label="Memuat" style={[styles.room, { height: room }]}>
      <Shimmer width="45%" height={20} />
      <Shimmer height="auto" radius={radii.md} style={styles.rest} />
    </View>
  );
}

const styles = StyleSheet.create({
  room: { gap: space.md, paddingTop: space.xl, paddingHorizontal: space.lg },
  rest: { flex: 1, maxHeight: 280 },
});
