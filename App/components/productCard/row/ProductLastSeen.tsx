import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInFront } from '@/kit/page/useInFront';
import type { TrackingOrigin } from '@/navigation/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ProductLastSeenActions from '@/store/productLastSeen';
import { SecondaryTextBold, space } from '@/theme';
import type { Product, ProductListItem } from '@/types/product';
import ProductCardList from './ProductCardList';
import { searchHistoryStyles } from './searchHistoryStyles';

interface Props {
  /** On the search page: small pictures in place of cards. */
  FromIndexSearch?: boolean;
  /** The origin of the product page. */
  itmParameter?: TrackingOrigin;
  /** The product that the page shows. It is stored as the one seen last. */
  productDetail?: Product | ProductListItem | null;
  toggleWishlist?: (message: string) => void;
}

/** The products that the shopper has looked at, as they were when the page opened. */
export default function ProductLastSeen({
  FromIndexSearch,
  itmParameter,
  productDetail,
  toggleWishlist,
}: Props) {
  const dispatch = useAppDispatch();
  const seenProducts = useAppSelector(({ productLastSeen }) => productLastSeen.data);
  const [productsAtOpening, setProductsAtOpening] = useState<ProductListItem[]>([]);
  if (!productsAtOpening.length && seenProducts?.length) setProductsAtOpening(seenProducts);
  const shownProducts = productsAtOpening.filter(
    ({ url_key }) => url_key !== productDetail?.url_key,
  );

  const isInFront = useInFront();
  const [requestedKeys] = useState(() => new Set<string>());
  const key = productDetail?.url_key ?? '';
  const load = useEffectEvent((product: string) => {
    if (requestedKeys.has(product)) return;
    requestedKeys.add(product);
    dispatch(
      productDetail?.is_in_stock
        ? ProductLastSeenActions.productLastSeenUpdateRequest(productDetail)
        : ProductLastSeenActions.productLastSeenRequest(),
    );
  });
  // A covered page must not store its product as the one seen last.
  useEffect(() => {
    if (isInFront) load(key);
  }, [isInFront, key]);

  if (!shownProducts.length) return null;
  if (FromIndexSearch)
    return (
      <View style={searchHistoryStyles.container}>
        <SecondaryTextBold role="heading" style={searchHistoryStyles.headerText}>
          {'Terakhir Dilihat '}
        </SecondaryTextBold>
        <ProductCardList
          FromIndexSearch
          products={shownProducts}
          itmData={{ itm_source: 'searching' }}
          toggleWishlist={toggleWishlist}
        />
      </View>
    );
  return (
    <View style={styles.block}>
      <SecondaryTextBold role="heading" style={styles.title}>
        Produk yang Terakhir Anda Lihat
      </SecondaryTextBold>
      <ProductCardList
        fromPdp
        products={shownProducts}
        itmData={{
          itm_source: 'product-last-seen-pdp-domvela',
          itm_campaign: itmParameter?.itm_campaign || 'pdp-product-recommendation',
        }}
        toggleWishlist={toggleWishlist}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingVertical: space.lg },
  title: { fontSize: 16, textAlign: 'center' },
});
