import { ScrollView, StyleSheet } from 'react-native';
import { PrimaryText, SecondaryTextBold, space } from '@/theme';
import type { StampExchangeProduct } from '@/types/membership';
import StampProduct from './StampProduct';

interface Props {
  title: string;
  products: StampExchangeProduct[];
  chosen?: StampExchangeProduct;
  /** Without it the products can only be looked at. */
  onChoose?: (product: StampExchangeProduct) => void;
}

/** The products that stamps make cheaper, side by side. */
export default function StampProducts({ title, products, chosen, onChoose }: Props) {
  if (!products.length && !onChoose) return null;
  return (
    <>
      <SecondaryTextBold role="heading" style={styles.title}>
        {title}
      </SecondaryTextBold>
      {!products.length && (
        <PrimaryText style={styles.none}>Belum ada produk untuk jumlah stamp ini.</PrimaryText>
      )}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.products}
      >
        {products.map((product) => (
          <StampProduct
            key={product.product_digital_stamps_id}
            product={product}
            isChosen={product === chosen}
            onPress={onChoose && (() => onChoose(product))}
          />
        ))}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: space.lg, fontSize: 15 },
  none: { paddingHorizontal: space.lg, fontSize: 14, lineHeight: 21 },
  strip: { flexGrow: 0 },
  products: { gap: space.sm, paddingHorizontal: space.lg },
});
