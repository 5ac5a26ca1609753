import { StyleSheet, View } from 'react-native';
import { rupiah } from '@/basics/format';
import { reduction } from '@/shop/prices';
import { colors, PrimaryTextBold, SecondaryTextBold, space } from '@/theme';
import type { Price } from '@/types/product';
import FormerPrice from './FormerPrice';
import { sellingPrice } from './facts';

interface Props {
  itemData: Price;
  /** Hides the reduced price until the sale begins. */
  hidePrice?: boolean;
  /** For a card as narrow as a third of the screen: a smaller price leaves room for the badge. */
  isNarrow?: boolean;
}

function textsOf(price: Price, hidePrice?: boolean) {
  if (hidePrice) return { before: sellingPrice(price), now: 'Rp ???', discountText: '?? %' };
  const now = rupiah(sellingPrice(price));
  const { former, discount } = reduction(price.price, sellingPrice(price));
  return former === null ? { now } : { before: former, now, discountText: `${discount}%` };
}

const fittingText = { adjustsFontSizeToFit: true, minimumFontScale: 0.7, numberOfLines: 1 };

export default function ProductPrice({ itemData, hidePrice, isNarrow }: Props) {
  if (!sellingPrice(itemData)) return null;
  const { before, now, discountText } = textsOf(itemData, hidePrice);
  return (
    <View style={styles.block}>
      <View style={styles.amounts}>
        {!!before && <FormerPrice {...fittingText} price={before} style={styles.before} />}
        <SecondaryTextBold
          {...fittingText}
          style={[styles.now, !!before && styles.reduced, isNarrow && styles.narrow]}
        >
          {now}
        </SecondaryTextBold>
      </View>
      {!!discountText && (
        <View style={styles.badge}>
          <PrimaryTextBold aria-label={`Diskon ${discountText}`} style={styles.off}>
            {discountText}
          </PrimaryTextBold>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Phones shrink a price that doesn't fit beside the badge; browsers wrap the badge.
  block: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: space.xs },
  amounts: { flexGrow: 1, flexShrink: 1 },
  before: { fontSize: 12, lineHeight: 16 },
  now: { fontSize: 15, lineHeight: 20 },
  reduced: { color: colors.red },
  narrow: { fontSize: 13 },
  badge: {
    marginLeft: 'auto',
    minWidth: 28,
    // A circle around letters of any size.
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    borderRadius: 999,
    backgroundColor: colors.red,
  },
  off: { fontSize: 10, color: 'white' },
});
