import { StyleSheet, View } from 'react-native';
import { rupiah } from '@/basics/format';
import FormerPrice from '@/components/productCard/FormerPrice';
import { colors, PrimaryTextBold, SecondaryTextBold, space } from '@/theme';
import type { ProductVariant } from '@/types/product';
import { priceView } from './price';

interface Props {
  variant: Partial<ProductVariant> | null;
  /** What some members pay. */
  memberPrice?: number;
}

export default function PriceBlock({ variant, memberPrice }: Props) {
  const view = priceView(variant, memberPrice);
  if (!view) return null;
  const { now, before, others, discount } = view;
  return (
    <View style={styles.block}>
      <View style={styles.amounts}>
        {before !== undefined && (
          <View style={styles.line}>
            <FormerPrice price={before} style={styles.before} />
            {others !== undefined && (
              <PrimaryTextBold aria-label={`Harga tanpa voucher ${rupiah(others)}`}>
                {rupiah(others)}
              </PrimaryTextBold>
            )}
          </View>
        )}
        <SecondaryTextBold style={styles.now}>{rupiah(now)}</SecondaryTextBold>
      </View>
      {discount !== undefined && (
        <View style={styles.badge}>
          <SecondaryTextBold aria-label={`Diskon ${discount}%`} style={styles.discount}>
            {`${discount}%`}
          </SecondaryTextBold>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // A discount that doesn't fit beside the price moves below all of it.
  block: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.sm },
  amounts: { flexGrow: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  before: {
    fontSize: 14,
    lineHeight: 20,
    textDecorationColor: '#f26524',
  },
  now: { fontSize: 20, lineHeight: 27 },
  badge: {
    minWidth: 50,
    aspectRatio: 1,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 999,
    backgroundColor: colors.green,
  },
  discount: { fontSize: 15 },
});
