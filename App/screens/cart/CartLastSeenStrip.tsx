import ProductStrip, { type StripProps } from '@/components/cart/suggestions/ProductStrip';
import Lottie from '@/kit/animation/Lottie';
import { useAppSelector } from '@/store/hooks';

const SHOWN = 6;
const itmData = {
  itm_source: 'product-last-seen-cart-domvela',
  itm_campaign: 'cart-product-recommendation',
};

/** The products that the shopper looked at last, to be put into the cart. */
export default function CartLastSeenStrip(props: StripProps) {
  const fetching = useAppSelector(({ productDetail }) => productDetail.fetching);
  const products = useAppSelector(({ productLastSeen }) => productLastSeen.data);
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
