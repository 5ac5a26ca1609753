import { FlatList, type ScrollViewProps, StyleSheet } from 'react-native';
import SideScroll from '@/kit/list/SideScroll';
import { space } from '@/theme';
import type { ProductListItem } from '@/types/product';
import BorderedProductCard from '../BorderedProductCard';
import type { BorderedProductCardProps } from '../borderedCardRules';
import ProductCard from '../ProductCard';
import type { ProductCardProps } from '../productCardRules';

interface Props extends Pick<ScrollViewProps, 'style' | 'onScroll'> {
  products: ProductListItem[];
  /** What all cards have in common. */
  card: Omit<ProductCardProps & BorderedProductCardProps, 'itemData'>;
  bordered?: boolean;
}

/** Room for a price of millions beside its discount. */
const WIDTH = 160;

/** Products side by side, in a row that scrolls. */
export default function ProductRow({ products, card, bordered, ...list }: Props) {
  const Card = bordered ? BorderedProductCard : ProductCard;
  return (
    <FlatList
      horizontal
      data={products}
      keyExtractor={({ url_key }, index) => `${url_key} ${index}`}
      renderScrollComponent={(row) => <SideScroll {...row} />}
      contentContainerStyle={styles.row}
      renderItem={({ item, index }) => (
        <Card
          {...card}
          itemData={item}
          recommendationIndex={index}
          vueAiItem={card.vueRecommendation ? item : undefined}
          // A picture that fills its tile needs no frame.
          style={[!card.fromProductList && !card.home && styles.card, card.style]}
        />
      )}
      {...list}
    />
  );
}

const styles = StyleSheet.create({
  row: { gap: space.md, paddingHorizontal: space.lg },
  /** The picture, 150 wide, has the same frame on all sides. */
  card: { width: WIDTH, paddingTop: (WIDTH - 150) / 2 },
});
