import { StyleSheet, View } from 'react-native';
import { rupiah, titleCase } from '@/basics/format';
import FormerPrice from '@/components/productCard/FormerPrice';
import Picture from '@/kit/picture/Picture';
import { reduction } from '@/shop/prices';
import { colors, PrimaryText, SecondaryTextBold, SecondaryTextMedium, space } from '@/theme';
import type { ReturnOrderItem } from '@/types/returns';
import InfoNote from '../InfoNote';

/** The free items that have to be returned with a bought item. */
export default function FreeItems({ item }: { item: ReturnOrderItem }) {
  const { promo_items, normal_price, selling_price, discount_step } = item;
  const freeCount = promo_items.reduce(
    (sum, { discount_item_qty = 0 }) => sum + discount_item_qty,
    0,
  );
  const isReduced = reduction(normal_price, selling_price).former !== null;
  return (
    <View style={styles.block}>
      {promo_items.map((each) => (
        <View key={each.sales_order_item_id} style={styles.row}>
          <Picture path={each.image_url} width={64} height={64} />
          <View style={styles.facts}>
            <SecondaryTextMedium style={styles.text}>{titleCase(each.name)}</SecondaryTextMedium>
            {isReduced && reduction(each.normal_price, selling_price).former !== null && (
              <FormerPrice price={each.normal_price} style={styles.text} />
            )}
            <SecondaryTextBold style={styles.text}>{rupiah(selling_price)}</SecondaryTextBold>
            <PrimaryText style={styles.text}>
              Jumlah yang dikembalikan: {each.is_free_item}
            </PrimaryText>
          </View>
        </View>
      ))}
      <InfoNote
        text={`Untuk pembelian produk Buy ${discount_step} get ${freeCount}, maka kedua produk yang Anda dapatkan harus dikembalikan`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: space.md,
    paddingTop: space.md,
    borderTopWidth: 1,
    borderTopColor: colors.lightGrey,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  facts: { flex: 1 },
  text: { fontSize: 13, lineHeight: 20 },
});
