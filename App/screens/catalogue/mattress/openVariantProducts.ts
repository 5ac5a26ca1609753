import { Push } from '@/navigation/NavigationService';
import type { VariantDetail } from './mattressVariants';

/** Opens the list of the products that have the card's feature. */
export const openVariantProducts = ({ url }: VariantDetail) =>
  Push('ProductCataloguePage', { itemDetail: { data: { url_key: url } } }, `Variants-${url}`);
