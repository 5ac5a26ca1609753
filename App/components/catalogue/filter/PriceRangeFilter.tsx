import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import TextField from '@/components/kit/controls/TextField';
import { NumberFormat, NumberWithCommas } from '@/library/format';
import { ErrorText, PrimaryText, SecondaryTextBold, space } from '@/theme';
import { isInvalidPrice, type PriceRange } from './filterChoice';

/** What the shopper has typed, for whoever applies it. */
export interface PriceHandle extends PriceRange {
  reset(): void;
}

interface Props {
  ref: Ref<PriceHandle>;
  /** What the fields start with. */
  min?: string;
  max?: string;
}

const currency = <PrimaryText style={{ fontSize: 14 }}>{' Rp '}</PrimaryText>;

/** The lowest and the highest price of a list. */
export default function PriceRangeFilter({ ref, min = '', max = '' }: Props) {
  const [minPrice, setMinPrice] = useState(min);
  const [maxPrice, setMaxPrice] = useState(max);
  const invalidPrice = isInvalidPrice(minPrice, maxPrice);
  useImperativeHandle(ref, () => ({
    minPrice,
    maxPrice,
    invalidPrice,
    reset() {
      setMinPrice('');
      setMaxPrice('');
    },
  }));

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
      {invalidPrice && (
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
            onChangeText={(text) => setMinPrice(NumberFormat(text))}
          />
        </View>
        <View style={styles.field}>
          <TextField
            {...field}
            label="Maximum"
            placeholder="maximum"
            value={NumberWithCommas(maxPrice)}
            onChangeText={(text) => setMaxPrice(NumberFormat(text))}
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
