import { StyleSheet, View } from 'react-native';
import { rupiah } from '@/basics/format';
import FormerPrice from '@/components/productCard/FormerPrice';
import { DiscountText, PriceText } from '@/components/styled';
import { space } from '@/theme';
import type { ProductVariant } from '@/types/product';
import { priceView } from '../../productPage/offer/price';

export default function ReviewedPrice({ variant }: { variant: Partial<ProductVariant> | null }) {
  const price = priceView(variant);
  if (!price) return null;
  const { now, before = now, discount } = price;
  return (
    <View>
      {discount !== undefined && (
        <View style={styles.line}>
          <FormerPrice price={before} style={styles.before} />
          <DiscountText>{`${discount}% off`}</DiscountText>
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
