import { StyleSheet, View } from 'react-native';
import Shimmer from '@/kit/loading/Shimmer';
import { colors, space } from '@/theme';

const PLACES = ['1', '2', '3', '4'];

/** Placeholder rows while the stores load, which may take until the phone knows its position. */
export default function StoresLoading() {
  return (
    <View role="progressbar" accessible aria-label="Memuat" style={styles.list}>
      {PLACES.map((place) => (
        <View key={place} style={styles.row}>
          <Shimmer width="50%" height={18} />
          <Shimmer width="75%" />
          <Shimmer width={100} height={36} style={styles.button} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: space.lg },
  row: {
    gap: space.sm,
    paddingVertical: space.lg,
    borderBottomWidth: 1,
    borderBottomColor: colors.lightGrey,
  },
  button: { marginTop: space.sm },
});
