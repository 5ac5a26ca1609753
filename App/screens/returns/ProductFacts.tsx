import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { rupiah, titleCase } from '@/basics/format';
import FormerPrice from '@/components/productCard/FormerPrice';
import Picture from '@/kit/picture/Picture';
import { reduction } from '@/shop/prices';
import { SecondaryTextBold, SecondaryTextMedium, space } from '@/theme';
import type { ReturnOrderItem } from '@/types/returns';
import PromoLine from './PromoLine';

interface Props {
  item: ReturnOrderItem;
  /** The price of one piece; the item's selling price by default. */
  price?: number;
  /** Which variant it is: "Warna: Natural". */
  variant?: string;
  /** Shown in the corner of the picture. */
  mark?: ReactNode;
}

/** What was bought: its picture, name, price and promotion. */
export default function ProductFacts({ item, price: unitPrice, variant, mark }: Props) {
  const price = unitPrice ?? item.selling_price;
  const { former } = reduction(item.normal_price, price);
  return (
    <View style={styles.row}>
      <View>
        <Picture path={item.image_url} width={100} height={100} />
        <View style={styles.mark}>{mark}</View>
      </View>
      <View style={styles.facts}>
        <SecondaryTextMedium style={styles.text}>
          {[titleCase(item.name), variant].filter(Boolean).join(' - ')}
        </SecondaryTextMedium>
        {former !== null && <FormerPrice price={former} style={styles.former} />}
        <SecondaryTextBold adjustsFontSizeToFit numberOfLines={1} style={styles.text}>
          {rupiah(price)}
        </SecondaryTextBold>
        {item.promo_items.length > 0 && (
          <PromoLine buy={item.discount_item_qty} get={item.discount_step} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  mark: { position: 'absolute', top: 0, left: 0, backgroundColor: 'white' },
  facts: { flex: 1, gap: space.xs },
  text: { fontSize: 14, lineHeight: 20 },
  former: { fontSize: 12, lineHeight: 18 },
});
