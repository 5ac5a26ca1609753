import { Fragment, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { firstVariant } from '@/components/productCard/facts';
import ProductLastSeen from '@/components/productCard/row/ProductLastSeen';
import CustomerServicePDP from '@/components/productPage/facts/CustomerServicePDP';
import ProductDetailImage from '@/components/productPage/gallery/ProductDetailImage';
import ProductDetailContent from '@/components/productPage/ProductDetailContent';
import { useProductDetail } from '@/components/productPage/page/ProductDetailContext';
import ProductRecommendation from '@/components/productPage/recommendations/ProductRecommendation';
import ReviewRating from '@/components/reviews/ReviewRating';
import { space } from '@/theme';
import ProductLoading from './ProductLoading';

export default function ProductBody() {
  const page = useProductDetail();
  const { payload, route, actions, callSnackbar } = page;
  const urlKey = payload?.url_key ?? '';
  const { itemData, itmData, itmParameter = itmData } = route.params ?? {};

  useEffect(() => {
    if (urlKey) actions.getRelatedProducts(urlKey);
  }, [actions, urlKey]);

  return (
    <>
      <ProductDetailImage
        nonListingProduct={page.nonListingProduct}
        activeVariant={page.activeVariant ?? firstVariant(itemData) ?? null}
        payload={payload}
        route={route}
      />
      {payload ? (
        <>
          {/* When the shopper reloads the product, these parts mount again and load their data. */}
          <Fragment key={page.begunAt}>
            <ProductDetailContent />
            <ReviewRating
              urlKey={urlKey}
              name={payload.name}
              activeVariant={page.activeVariant}
              route={route}
            />
          </Fragment>
          <View style={styles.more}>
            <CustomerServicePDP showSnackbar={callSnackbar} />
            <ProductRecommendation
              from="pdp"
              campaign="pdp-product-recommendation"
              replaceNavigation={false}
              referrerProduct={page.activeVariant?.sku}
              productRecommendation={page.relatedProducts}
            />
            <ProductLastSeen
              productDetail={payload}
              itmParameter={itmParameter}
              toggleWishlist={(message) => page.callSnackbarWithAction(message, 'Lihat Wishlist')}
            />
          </View>
        </>
      ) : (
        <ProductLoading name={itemData?.name} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  more: { gap: space.lg, paddingTop: space.xs, paddingBottom: space.lg },
});
