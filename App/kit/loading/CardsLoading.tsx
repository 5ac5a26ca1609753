import { StyleSheet, View } from 'react-native';
import { radii, space } from '@/theme';
import Shimmer from './Shimmer';

const PLACES = ['1', '2', '3', '4'];

/** The shape of a list of cards, each with a picture and some words, while it is loading. */
export default function CardsLoading() {
  return (
    <View role="progressbar" accessible aria-label="Memuat" style={styles.list}>
      {PLACES.map((place) => (
        <View key={place} style={styles.card}>
          <Shimmer width={64} height={64} radius={radii.md} />
          <View style={styles.words}>
            <Shimmer width="85%" />
            <Shimmer width="50%" />
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: space.lg, padding: space.lg },
  card: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  words: { flex: 1, gap: space.md },
});
