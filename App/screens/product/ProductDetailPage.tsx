import type { ScreenProps } from '@/navigation/params';
import ProductDetail from './ProductDetail';
import { productKey } from './productKey';

/** The route stays open when another product is opened on it; that one begins anew. */
export default function ProductDetailPage(props: ScreenProps<'ProductDetailPage'>) {
  const { params } = props.route;
  const urlKey = productKey(params);
  return <ProductDetail key={`${urlKey} ${params?.isScanned}`} urlKey={urlKey} {...props} />;
}
