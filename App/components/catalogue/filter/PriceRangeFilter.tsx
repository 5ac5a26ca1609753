import { StyleSheet, View } from 'react-native';
import { NumberFormat, NumberWithCommas } from '@/library/format';
import { ErrorText, PrimaryText, SecondaryTextBold, space } from '@/theme';
import TextField from '../../TextField';
import { isInvalidPrice, type PriceRange } from './filterChoice';

interface Props extends PriceRange {
  onChange: (range: Partial<PriceRange>) => void;
}

const currency = <PrimaryText style={{ fontSize: 14 }}>{' Rp '}</PrimaryText>;

/** The lowest and the highest price of a list. */
export default function PriceRangeFilter({ minPrice, maxPrice, onChange }: Props) {
  const field = {
    start: currency,
    inputMode: 'numeric',
    returnKeyType: 'done',
  } as const;
  return (
    <View style={styles.card}>
      <SecondaryTextBold role="heading" style={styles.title}>
        Harga
      </SecondaryTextBold>
      {isInvalidPrice({ minPrice, maxPrice }) && (
        <ErrorText role="alert" style={styles.note}>
          Harga maximum tidak boleh lebih rendah dari harga minimum
        </ErrorText>
      )}
      <View style={styles.fields}>
        <View style={styles.field}>
          <TextField
            {...field}
            label="Minimum"
            placeholder="minimum"
            value={NumberWithCommas(minPrice)}
            onChangeText={(text) => onChange({ minPrice: NumberFormat(text) })}
          />
        </View>
        <View style={styles.field}>
          <TextField
            {...field}
            label="Maximum"
            placeholder="maximum"
            value={NumberWithCommas(maxPrice)}
            onChangeText={(text) => onChange({ maxPrice: NumberFormat(text) })}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.sm },
  title: { fontSize: 16 },
  note: { fontSize: 12, lineHeight: 18 },
  fields: { flexDirection: 'row', gap: space.md },
  field: { flex: 1 },
});
