import { useEffect } from 'react';
import Loading from '@/kit/loading/Loading';
import type { AppNavigationObject } from '@/navigation/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ProductActions from '@/store/product';
import ProductStrip from '../../cart/suggestions/ProductStrip';
import WishlistCart from '../../cart/suggestions/WishlistCart';

const MAX_PRODUCTS = 6;

/**
 * Recommends products from the cart that the shopper had before the store visit, and related ones.
 */
export default function RecomendationNewretail({
  navigation,
}: {
  navigation?: AppNavigationObject;
}) {
  const dispatch = useAppDispatch();
  const products = useAppSelector(({ product }) => product.productRecomendation);
  const fetching = useAppSelector(({ product }) => product.fetchingProductRecomendation);
  useEffect(() => {
    dispatch(ProductActions.productRecomendationNewRetailRequest());
  }, [dispatch]);

  if (fetching) return <Loading />;
  if (!products) return null;
  if (!products.length) return <WishlistCart navigation={navigation} />;
  return (
    <ProductStrip
      navigation={navigation}
      title="Rekomendasi"
      products={products.slice(0, MAX_PRODUCTS)}
      page="relatedproduct"
    />
  );
}
