import { StyleSheet, View } from 'react-native';
import Shimmer from '@/kit/loading/Shimmer';
import { colors, space } from '@/theme';

const PLACES = ['1', '2', '3', '4', '5'];

/** The shape of the points' history while it loads. */
export default function MovementsLoading() {
  return (
    <View role="progressbar" accessible aria-label="Memuat">
      {PLACES.map((place) => (
        <View key={place} style={styles.row}>
          <View style={styles.texts}>
            <Shimmer width="55%" />
            <Shimmer width="35%" height={12} />
            <Shimmer width="45%" height={12} />
          </View>
          <Shimmer width={80} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: space.lg,
    paddingVertical: space.md,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGrey,
  },
  texts: { flex: 1, gap: space.sm },
});
