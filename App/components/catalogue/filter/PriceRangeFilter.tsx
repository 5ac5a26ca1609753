import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import PriceField from '@/kit/controls/PriceField';
import { ErrorText, SecondaryTextBold, space, textScale } from '@/theme';
import { filterCard } from './filterCard';
import { isInvalidPrice, type PriceRange } from './filterChoice';

/** What the shopper has typed. The filter reads it when it is applied. */
export interface PriceHandle extends PriceRange {
  reset(): void;
}

interface Props {
  ref: Ref<PriceHandle>;
  /** What the fields start with. */
  min?: string;
  max?: string;
}

/** Two fields for the lowest and the highest price that a product of the list may have. */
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
          <PriceField
            label="Minimum"
            placeholder="minimum"
            value={minPrice}
            onChange={setMinPrice}
          />
        </View>
        <View style={styles.field}>
          <PriceField
            label="Maximum"
            placeholder="maximum"
            value={maxPrice}
            onChange={setMaxPrice}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...filterCard, gap: space.sm },
  title: { fontSize: 16 },
  note: { fontSize: 12, lineHeight: 18 },
  fields: { flexDirection: 'row', flexWrap: 'wrap', gap: space.md },
  // Wide enough for prices of tens of millions.
  field: { flex: 1, minWidth: 144 * textScale },
});
