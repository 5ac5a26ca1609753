import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { cmsLayoutStyles } from '@/components/content/cmsLayoutStyles';
import type { ProductCardProps } from '@/components/productCard/productCardRules';
import ProductRow from '@/components/productCard/row/ProductRow';
import Picture from '@/kit/picture/Picture';
import { PrimaryTextBold, space } from '@/theme';
import type { ProductListItem } from '@/types/product';

interface Props {
  picture?: string;
  /** What the picture shows. */
  label: string;
  /** A text over the picture. */
  caption?: string;
  onPicture: () => void;
  products: ProductListItem[];
  card: Omit<ProductCardProps, 'itemData'>;
  /** The button that leads to more. */
  children: ReactNode;
}

const { width, height } = cmsLayoutStyles.thumbnailStyle;

/** A picture of a room, and products for it. */
export default function InspirationRow(props: Props) {
  const { picture, label, caption, onPicture, products, card, children } = props;
  return (
    <View style={styles.row}>
      <Pressable role="link" aria-label={label} onPress={onPicture}>
        <Picture path={picture} width={width} height={height} />
        {!!caption && (
          <PrimaryTextBold style={cmsLayoutStyles.thumbnailTitleStyle}>{caption}</PrimaryTextBold>
        )}
      </Pressable>
      {products.length > 0 && <ProductRow products={products} card={card} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ row: { gap: space.md, marginBottom: space.xl } });
