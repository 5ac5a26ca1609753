import { StyleSheet, View } from 'react-native';
import { titleCase } from '@/basics/format';
import { colors, dimensions, PrimaryTextBold, PrimaryTextMedium } from '@/theme';
import BaseProductCard from './BaseProductCard';
import { type BorderedProductCardProps, borderedCardRules } from './borderedCardRules';
import { firstPrice, firstVariant } from './facts';
import ProductColorSwatch from './ProductColorSwatch';
import ProductPrice from './ProductPrice';

const deliveryWords = { instant: 'instant', sameDay: 'sameday' };

/** Room for a price of tens of millions beside its discount. */
const NARROWEST = 130;

function widthOf({ home, fromHome }: BorderedProductCardProps) {
  if (home) return Math.max(dimensions.width / 3, NARROWEST);
  return dimensions.width / (fromHome ? 2.2 : 2.1);
}

const ribbon = (
  <View
    style={{ position: 'absolute', top: 22, left: -34, width: 130, transform: 'rotate(-43deg)' }}
  >
    <PrimaryTextBold
      maxFontSizeMultiplier={1.2}
      style={{
        paddingVertical: 3,
        fontSize: 10,
        textAlign: 'center',
        color: colors.secondary,
        backgroundColor: colors.yellow,
      }}
    >
      Stok terbatas
    </PrimaryTextBold>
  </View>
);

/** One product in a row or grid outside of the catalogue, with a border around it. */
export default function BorderedProductCard(card: BorderedProductCardProps) {
  const { itemData: item, fromProductList, hidePrice, noBorder, style } = card;
  const variant = firstVariant(item);
  if (!item || !variant) return null;
  const hasColours = Object.keys(item.multivariants?.attributes ?? {}).length > 0;
  return (
    <BaseProductCard
      item={item}
      card={{ ...card, style: [{ width: widthOf(card) }, !noBorder && styles.border, style] }}
      rules={borderedCardRules}
      deliveryWords={deliveryWords}
      pictureMark={!!variant.is_limited_stock && ribbon}
    >
      {fromProductList && hasColours && <ProductColorSwatch multivariants={item.multivariants} />}
      <ProductPrice isNarrow={card.home} itemData={firstPrice(item)} hidePrice={hidePrice} />
      <PrimaryTextMedium numberOfLines={2} style={styles.name}>
        {titleCase(item.name)}
      </PrimaryTextMedium>
    </BaseProductCard>
  );
}

const styles = StyleSheet.create({
  border: { borderWidth: 1, borderColor: colors.lightGrey },
  name: { fontSize: 13, lineHeight: 18, color: colors.black },
});
