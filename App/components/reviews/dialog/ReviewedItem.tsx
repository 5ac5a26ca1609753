import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { titleCase } from '@/basics/format';
import Picture from '@/kit/picture/Picture';
import { radii, SecondaryTextMedium, space } from '@/theme';
import type { ReviewableProduct } from '@/types/review';

interface Props {
  product: ReviewableProduct;
  /** Shown below the name. */
  children?: ReactNode;
}

/** The product that a review is about. */
export default function ReviewedItem({ product, children }: Props) {
  return (
    <View style={styles.item}>
      <Picture path={product.image_url} width={80} height={80} style={styles.picture} />
      <View style={styles.facts}>
        <SecondaryTextMedium numberOfLines={3} style={styles.name}>
          {titleCase(product.product_name)}
        </SecondaryTextMedium>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  picture: { borderRadius: radii.sm },
  facts: { flex: 1, gap: space.sm },
  name: { fontSize: 15, lineHeight: 20 },
});
