import { Push } from '@/navigation/NavigationService';
import type { VariantDetail } from './mattressVariants';

/** Opens the list of the products that have what the card stands for. */
export const openVariant = ({ url }: VariantDetail) =>
  Push('ProductCataloguePage', { itemDetail: { data: { url_key: url } } }, `Variants-${url}`);
