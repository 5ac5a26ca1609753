import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Picture from '@/kit/picture/Picture';
import { CARD_SIDE, namedPicture } from '@/kit/picture/pictures';
import type { ProductListItem } from '@/types/product';
import { firstVariant, isInFlashSale, looksAvailable } from './facts';

interface Props {
  item: ProductListItem;
  /** The side of the square picture that is requested from the picture service. */
  side?: number;
  marksFlashSale?: boolean;
  /** More marks on the picture. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The first picture of a product, with the marks for sold out and flash sale. */
export default function ProductPicture({
  item,
  side = CARD_SIDE,
  marksFlashSale = true,
  children,
  style,
}: Props) {
  const address = namedPicture(firstVariant(item)?.images?.[0]?.image_url);
  const isAvailable = looksAvailable(item);
  return (
    <View style={[styles.square, style]}>
      <Picture
        path={address}
        side={address ? side : 200}
        style={[StyleSheet.absoluteFill, !isAvailable && styles.faded]}
      />
      {!isAvailable && (
        <View style={[StyleSheet.absoluteFill, styles.middle]}>
          <Image source={require('@/assets/images/stock-habis.webp')} style={styles.soldOut} />
        </View>
      )}
      {isAvailable && marksFlashSale && isInFlashSale(item) && (
        <Image
          aria-label="Flash sale"
          source={require('@/assets/images/flashsale.webp')}
          style={styles.flashSale}
        />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  square: { width: '100%', aspectRatio: 1, overflow: 'hidden' },
  faded: { opacity: 0.2 },
  middle: { alignItems: 'center', justifyContent: 'center' },
  soldOut: { width: '83.3%', height: '33.3%', resizeMode: 'contain' },
  flashSale: { position: 'absolute', top: 0, left: 0, width: '40%', height: '40%' },
});
