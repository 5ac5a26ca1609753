import { StyleSheet, View } from 'react-native';
import { rupiah } from '@/basics/format';
import { DiscountText, OldPrice, PriceText } from '@/components/styled';
import { space } from '@/theme';
import type { ProductVariant } from '@/types/product';
import { priceView } from '../../productPage/offer/price';

export default function ReviewedPrice({ variant }: { variant: Partial<ProductVariant> | null }) {
  const price = priceView(variant);
  if (!price) return null;
  const { now, before = now, discount } = price;
  return (
    <View>
      {discount > 0 && (
        <View style={styles.line}>
          <OldPrice aria-label={`Harga normal ${rupiah(before)}`}>{rupiah(before)}</OldPrice>
          <DiscountText>{`${discount}% off`}</DiscountText>
        </View>
      )}
      <PriceText style={styles.now}>{rupiah(now)}</PriceText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.sm },
  now: { fontSize: 18 },
});
