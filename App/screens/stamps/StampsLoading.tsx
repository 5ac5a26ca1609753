import { StyleSheet, View } from 'react-native';
import Shimmer from '@/kit/loading/Shimmer';
import { colors, radii, space } from '@/theme';

const places = Array.from({ length: 10 }, (_, place) => `place ${place}`);

/** The shape of the stamp card while it loads. */
export default function StampsLoading() {
  return (
    <View role="progressbar" accessible aria-label="Memuat" style={styles.card}>
      {places.map((place) => (
        <View key={place} style={styles.place}>
          <Shimmer width={48} height={48} radius={24} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingVertical: space.sm,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.md,
  },
  place: { width: '20%', alignItems: 'center', paddingVertical: space.sm },
});
