import { StyleSheet, View } from 'react-native';
import Shimmer from '@/kit/loading/Shimmer';
import { radii, space } from '@/theme';

const PLACES = ['1', '2', '3', '4', '5', '6'];

/** The shape of a product list while its first products are loading. */
export default function ProductGridPlaceholder() {
  return (
    <View role="progressbar" accessible aria-label="Memuat" style={styles.grid}>
      {PLACES.map((place) => (
        <View key={place} style={styles.cell}>
          <Shimmer height="auto" radius={radii.md} style={styles.picture} />
          <Shimmer width="85%" height={14} />
          <Shimmer width="50%" height={18} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: space.md,
    overflow: 'hidden',
  },
  cell: { width: '50%', gap: space.sm, padding: space.xs, paddingBottom: space.xl },
  picture: { aspectRatio: 1 },
});
