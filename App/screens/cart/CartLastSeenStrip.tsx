import { useEffect, useEffectEvent } from 'react';
import ProductStrip, { type StripProps } from '@/components/cart/suggestions/ProductStrip';
import Lottie from '@/kit/animation/Lottie';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ProductLastSeenActions from '@/store/productLastSeen';

const SHOWN = 6;
const itmData = {
  itm_source: 'product-last-seen-cart-domvela',
  itm_campaign: 'cart-product-recommendation',
};

/** The products that the shopper looked at last, to be put into the cart. */
export default function CartLastSeenStrip(props: StripProps) {
  const dispatch = useAppDispatch();
  const fetching = useAppSelector(({ productDetail }) => productDetail.fetching);
  const products = useAppSelector(({ productLastSeen }) => productLastSeen.data);

  // After a start of the app, the cart may be the first page that shows them.
  const ask = useEffectEvent(() => {
    if (!products) dispatch(ProductLastSeenActions.productLastSeenRequest());
  });
  useEffect(() => {
    ask();
  }, []);

  if (fetching) return <Lottie />;
  if (!products?.length) return null;
  return (
    <ProductStrip
      {...props}
      title="Produk yang Terakhir Anda Lihat!"
      products={products.slice(0, SHOWN)}
      itmData={itmData}
      page="productlastseencartpage"
    />
  );
}
