import { StyleSheet, View } from 'react-native';
import FloatingHelpButton from '@/components/help/FloatingHelpButton';
import { SecondaryText, space } from '@/theme';

/** The button to customer service. It stands below an order's page, so that it covers no text. */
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
    // The round button needs less space around it than others.
    marginVertical: -space.sm,
  },
  question: { flex: 1, fontSize: 14 },
});
