import { Pressable, StyleSheet, View } from 'react-native';
import { titleCase } from '@/basics/format';
import QuantityStepper from '@/components/cart/quantity/QuantityStepper';
import TickBox from '@/kit/controls/TickBox';
import { colors, PrimaryText, radii, SecondaryText, SecondaryTextBold, space } from '@/theme';
import type { ReturnOrderItem } from '@/types/returns';
import ProductFacts from '../ProductFacts';
import { type Obstacle, piecesLeftOf } from './eligibility';
import FreeItems from './FreeItems';

interface Props {
  item: ReturnOrderItem;
  obstacle: Obstacle | null;
  isTicked: boolean;
  onTick: () => void;
  quantity: number;
  onQuantity: (quantity: number) => void;
}

const reasons = {
  all_refunded: 'Proses pengembalian barang sudah selesai',
  process: 'Pengiriman produk sedang dalam proses',
  'cust-service': (
    <SecondaryText>
      Harap hubungi <SecondaryTextBold>customer service</SecondaryTextBold> untuk pengembalian
      produk ini
    </SecondaryText>
  ),
};

/** One product with its tick and quantity, or the reason why it can't be returned. */
export default function ItemRow({ item, obstacle, isTicked, onTick, quantity, onQuantity }: Props) {
  const isChosen = !obstacle && isTicked;
  return (
    <View style={[styles.frame, isChosen && styles.chosen]}>
      {obstacle ? (
        <ProductFacts item={item} />
      ) : (
        <>
          <View>
            {/* Not around the product: its label would hide the price from screen readers. */}
            <Pressable
              role="checkbox"
              aria-checked={isChosen}
              aria-label={`Kembalikan ${titleCase(item.name)}`}
              onPress={onTick}
              style={StyleSheet.absoluteFill}
            />
            <View style={styles.product}>
              <ProductFacts item={item} mark={<TickBox isOn={isChosen} />} />
            </View>
          </View>
          <View style={styles.quantity}>
            <PrimaryText style={styles.text}>Jumlah yang dikembalikan</PrimaryText>
            <QuantityStepper
              fromCart
              label={item.name}
              quantity={quantity}
              maxStock={piecesLeftOf(item)}
              changeQuantity={({ qty }) => onQuantity(qty)}
            />
          </View>
        </>
      )}
      {item.promo_items.length > 0 && <FreeItems item={item} />}
      {obstacle && <SecondaryText style={styles.text}>{reasons[obstacle]}</SecondaryText>}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    gap: space.md,
    // The border is 1 thinner than that of a ticked item, so the padding is 1 larger and nothing
    // moves.
    padding: space.sm + 1,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.sm,
  },
  chosen: { padding: space.sm, borderWidth: 2, borderColor: colors.domvelaBlue },
  product: { pointerEvents: 'none' },
  quantity: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.md,
  },
  text: { flexShrink: 1, fontSize: 13, lineHeight: 20 },
});
