import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { rupiah } from '@/basics/format';
import FormerPrice from '@/components/productCard/FormerPrice';
import { DiscountText, PriceText } from '@/components/styled';
import { space } from '@/theme';
import type { ProductVariant } from '@/types/product';
import { priceView } from './price';

interface Props {
  variant: Partial<ProductVariant> | null;
  /** Follows the number of the discount, such as "%". */
  unit: string;
  discountStyle?: StyleProp<TextStyle>;
}

/** The price under the former price, for places too narrow to show both side by side. */
export default function PriceLines({ variant, unit, discountStyle }: Props) {
  const price = priceView(variant);
  if (!price) return null;
  const { now, before = now, discount } = price;
  return (
    <View>
      {discount !== undefined && (
        <View style={styles.line}>
          <FormerPrice price={before} style={styles.before} />
          <DiscountText aria-label={`Diskon ${discount}%`} style={discountStyle}>
            {`${discount}${unit}`}
          </DiscountText>
        </View>
      )}
      <PriceText style={styles.now}>{rupiah(now)}</PriceText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.sm },
  before: { fontSize: 12 },
  now: { fontSize: 18 },
});
