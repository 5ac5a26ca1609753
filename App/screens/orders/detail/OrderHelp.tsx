import { StyleSheet, View } from 'react-native';
import FloatingHelpButton from '@/components/help/FloatingHelpButton';
import { SecondaryText, space } from '@/theme';

/** The way to customer service, below all that an order's page says: it covers none of it. */
export default function OrderHelp() {
  return (
    <View style={styles.row}>
      <SecondaryText style={styles.question}>Ada pertanyaan tentang pesanan ini?</SecondaryText>
      <FloatingHelpButton inRow />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    // The round button needs less air than others.
    marginVertical: -space.sm,
  },
  question: { flex: 1, fontSize: 14 },
});
