import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import ProductLastSeen from '@/components/product/ProductLastSeen';
import ProductDetailContent from '@/components/productDetail/ProductDetailContent';
import { useProductDetail } from '@/components/productDetail/ProductDetailContext';
import ProductRecommendation from '@/components/productDetail/ProductRecommendation';
import { CustomerServicePDP, ProductDetailImage } from '@/components/productDetail/places';
import { space } from '@/theme';

export default function ProductBody() {
  const page = useProductDetail();
  const { payload, activeVariant, stock, route, actions, callSnackbar } = page;
  const urlKey = payload?.url_key ?? '';
  const { itemData, itmParameter } = route.params ?? {};

  useEffect(() => {
    if (urlKey) actions.getRelatedProducts(urlKey);
  }, [actions, urlKey]);

  return (
    <>
      <ProductDetailImage
        nonListingProduct={page.nonListingProduct}
        activeVariant={activeVariant}
        itemData={itemData}
        payload={payload}
        route={route}
        stock={stock}
      />
      <ProductDetailContent />
      <View style={styles.more}>
        <CustomerServicePDP sku={activeVariant?.sku} showSnackbar={callSnackbar} />
        <ProductRecommendation
          from="pdp"
          campaign="pdp-product-recommendation"
          replaceNavigation={false}
          productRecommendation={page.relatedProducts}
        />
        <ProductLastSeen productDetail={payload} itmParameter={itmParameter} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  more: { gap: space.lg, paddingVertical: space.lg },
});
