import { StyleSheet, View } from 'react-native';
import { titleCase } from '@/basics/format';
import { dimensions, SecondaryTextMedium } from '@/theme';
import BaseProductCard from './BaseProductCard';
import { firstPrice, firstVariant } from './facts';
import ProductColorSwatch from './ProductColorSwatch';
import ProductPrice from './ProductPrice';
import { type ProductCardProps, productCardRules } from './productCardRules';

const deliveryWords = { instant: 'Instant Delivery', sameDay: 'Sameday Delivery' };

function widthOf(card: ProductCardProps) {
  if (card.isWishlist) return dimensions.width / 2.2;
  if (card.vueRecommendation) return dimensions.width / (card.minimize ? 2.5 : 2.1);
  return card.fromProductList ? '48%' : 150;
}

/** One product in a list; a tap opens it. */
export default function ProductCard(card: ProductCardProps) {
  const { itemData: item, fromProductList, hidePrice, flashsale, fromCart, style } = card;
  if (!item || !firstVariant(item)) return null;
  const isFull = (card.vueRecommendation && !fromCart) || card.vueProdReco;
  const hasColours = Object.keys(item.multivariants?.attributes ?? {}).length > 0;
  return (
    <BaseProductCard
      item={item}
      card={{ ...card, style: [{ width: widthOf(card) }, isFull && styles.full, style] }}
      rules={productCardRules}
      deliveryWords={flashsale ? undefined : deliveryWords}
    >
      <SecondaryTextMedium numberOfLines={2} style={styles.name}>
        {titleCase(item.name)}
      </SecondaryTextMedium>
      {fromProductList && hasColours && (
        <View style={styles.colours}>
          <ProductColorSwatch multivariants={item.multivariants} />
        </View>
      )}
      <ProductPrice itemData={firstPrice(item)} hidePrice={hidePrice} />
    </BaseProductCard>
  );
}

const styles = StyleSheet.create({
  full: { height: '100%' },
  name: { minHeight: 36, fontSize: 13, lineHeight: 18 },
  colours: { alignItems: 'center' },
});
