import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import EditQuantity from '@/components/productPage/buying/EditQuantity';
import ContentSpec from '@/components/productPage/facts/ContentSpec';
import PriceLines from '@/components/productPage/offer/PriceLines';
import ProductDelivery from '@/components/productPage/ProductDelivery';
import { useProductDetail } from '@/components/productPage/page/ProductDetailContext';
import Lottie from '@/kit/animation/Lottie';
import Icon from '@/kit/icon/Icon';
import EmptyView from '@/kit/page/EmptyView';
import Picture from '@/kit/picture/Picture';
import { colors, dimensions, PrimaryText, radii, SecondaryTextBold, space } from '@/theme';
import type { Product } from '@/types/product';

export const notFound = (
  <EmptyView text="Kami tidak dapat menemukan apa yang Anda cari.">
    <Lottie notfound customSize={100} />
  </EmptyView>
);

const steps: [picture: ImageSourcePropType, text: string, strong?: string, rest?: string][] = [
  [
    require('@/assets/images/orv-new-retail/scan-orv-retail-online.webp'),
    'Scan barcode produk yang ingin Anda beli',
  ],
  [
    require('@/assets/images/orv-new-retail/cart-orv-retail-online.webp'),
    'Masukkan produk ke dalam keranjang belanja, kemudian lakukan pembayaran melalui aplikasi Domvela',
  ],
  [
    require('@/assets/images/orv-new-retail/bukti-orv-retail-online.webp'),
    'Ambil pesanan ',
    '\ndi Pick up zone\n',
    'pada toko yang telah Anda pilih',
  ],
];

/** The image service has no pictures of the sister brand's products. */
const pictureOf = (path?: string) => (path?.includes('orv') ? undefined : path);

export default function StoreProduct({ product }: { product: Product }) {
  const { activeVariant } = useProductDetail();
  return (
    <View style={styles.product}>
      <View style={styles.head}>
        <Picture
          path={pictureOf(activeVariant?.images?.[0]?.image_url) || 'v1/no-image.webp'}
          width={SIZE}
          height={SIZE}
          style={styles.picture}
        />
        <View style={styles.facts}>
          <SecondaryTextBold role="heading" style={styles.name}>
            {product.name}
          </SecondaryTextBold>
          <PriceLines variant={activeVariant} unit="%" discountStyle={styles.discount} />
          {!!product.brand?.name && (
            <View>
              <PrimaryText style={styles.small}>verified brand</PrimaryText>
              <View style={styles.brand}>
                <Icon name="check-circle" size={16} color={colors.domvelaBlue} />
                <SecondaryTextBold>{product.brand.name}</SecondaryTextBold>
              </View>
            </View>
          )}
          <EditQuantity />
        </View>
      </View>
      <View style={styles.line} />
      <ProductDelivery />
      <ContentSpec hideWeight />
      <SecondaryTextBold role="heading" style={styles.title}>
        Cara Membeli Produk Ini
      </SecondaryTextBold>
      {steps.map(([picture, text, strong, rest]) => (
        <View key={text} style={styles.step}>
          <Image source={picture} style={styles.stepPicture} />
          <PrimaryText style={styles.text}>
            {text}
            {!!strong && <SecondaryTextBold>{strong}</SecondaryTextBold>}
            {rest}
          </PrimaryText>
        </View>
      ))}
    </View>
  );
}

const SIZE = dimensions.width * 0.4;

const styles = StyleSheet.create({
  product: { gap: space.lg, padding: space.lg },
  head: { flexDirection: 'row', gap: space.lg },
  picture: { borderRadius: radii.md },
  facts: { flex: 1, gap: space.sm },
  name: { fontSize: 16, lineHeight: 22 },
  discount: { color: '#F3591D' },
  small: { fontSize: 12 },
  brand: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  line: { height: 1, backgroundColor: colors.lightGrey },
  title: { fontSize: 16 },
  step: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.md,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.sm,
  },
  stepPicture: { width: SIZE, height: SIZE * 0.58, resizeMode: 'contain' },
  text: { flex: 1, fontSize: 14, lineHeight: 20 },
});
