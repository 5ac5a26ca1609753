import type { ScreenProps } from '@/navigation/params';
import ProductDetail from './ProductDetail';
import { productKey } from './productKey';

/** The same route may be opened with another product, which then gets a new page. */
export default function ProductDetailPage(props: ScreenProps<'ProductDetailPage'>) {
  const { params } = props.route;
  const urlKey = productKey(params);
  return <ProductDetail key={`${urlKey} ${params?.isScanned}`} urlKey={urlKey} {...props} />;
}
