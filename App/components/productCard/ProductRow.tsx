import { FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { space } from '@/theme';
import type { ProductListItem } from '@/types/product';
import ProductCard from './ProductCard';
import type { ProductCardProps } from './productCardRules';

interface Props {
  products: ProductListItem[];
  /** What all cards have in common. */
  card: Omit<ProductCardProps, 'itemData'>;
  style?: StyleProp<ViewStyle>;
}

/** Room for a price of millions beside its discount. */
const WIDTH = 160;

/** Products side by side, in a row that scrolls. */
export default function ProductRow({ products, card, style }: Props) {
  return (
    <FlatList
      horizontal
      data={products}
      keyExtractor={({ url_key }, index) => `${url_key} ${index}`}
      showsHorizontalScrollIndicator={false}
      style={style}
      contentContainerStyle={styles.row}
      renderItem={({ item }) => (
        <ProductCard {...card} itemData={item} style={[styles.card, card.style]} />
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: { gap: space.md, paddingHorizontal: space.lg },
  /** The picture, 150 wide, has the same frame on all sides. */
  card: { width: WIDTH, flexGrow: 1, paddingTop: (WIDTH - 150) / 2 },
});
