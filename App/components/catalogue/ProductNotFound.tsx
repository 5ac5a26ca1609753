import { StyleSheet, View } from 'react-native';
import Lottie from '@/kit/animation/Lottie';
import Button from '@/kit/controls/Button';
import { useAppSelector } from '@/store/hooks';
import { PrimaryText, SecondaryTextBold, space } from '@/theme';
import { skuOf } from '../productCard/facts';
import ProductCell from '../productCard/grid/ProductCell';

interface Props {
  isFiltered?: boolean;
  /** Used instead of `resetProductsHandler` when the filter keeps its own choice. */
  resetAlgoliaFilter?: () => void;
  resetProductsHandler?: () => void;
  toggleWishlist?: (message: string) => void;
}

const itmData = {};

/** What a list shows when no product matches: a way to reset the filter, and recommendations. */
export default function ProductNotFound({
  isFiltered,
  resetAlgoliaFilter,
  resetProductsHandler,
  toggleWishlist,
}: Props) {
  const inspirations = useAppSelector(({ inspiration }) => inspiration.data);
  const products = inspirations?.[0]?.products ?? [];
  const hasProducts = products.length > 0;
  return (
    <>
      <View style={styles.head}>
        <Lottie notfound customSize={120} />
        <SecondaryTextBold role="heading" style={styles.title}>
          Kami tidak dapat menemukan apa yang Anda cari.
        </SecondaryTextBold>
        <PrimaryText style={styles.text}>
          {hasProducts && 'Berikut rekomendasi kami untuk produk yang mungkin Anda suka. '}
          Ubah filter atau ganti kata cari untuk menemukan produk yang Anda inginkan
        </PrimaryText>
        {isFiltered && (
          <Button
            kind="outlined"
            title="Reset Filter"
            onPress={() => (resetAlgoliaFilter ?? resetProductsHandler)?.()}
          />
        )}
        {hasProducts && (
          <SecondaryTextBold role="heading" style={styles.title}>
            Lihat juga barang-barang ini
          </SecondaryTextBold>
        )}
      </View>
      <View style={styles.products}>
        {products.map((item) => (
          <View key={skuOf(item)} style={styles.product}>
            <ProductCell
              columns={2}
              itemData={item}
              itmData={itmData}
              wishlistRequest={toggleWishlist}
            />
          </View>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: space.md, padding: space.xl },
  title: { fontSize: 16, lineHeight: 22, textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
  products: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: space.md },
  product: { width: '50%', padding: space.xs },
});
