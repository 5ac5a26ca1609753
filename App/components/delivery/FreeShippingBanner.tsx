import AppConfig from '@/config/AppConfig';
import { SecondaryTextBold } from '@/theme';
import type { Product, ProductStock, ProductVariant } from '@/types/product';
import { AROUND_JAKARTA, freeAreas } from './freeAreas';
import Note from './Note';

interface Props {
  activeVariant?: Partial<ProductVariant> | null;
  stock?: ProductStock | null;
  categories?: Product['categories'];
}

/** Where the product goes for free, if anywhere. */
export default function FreeShippingBanner(facts: Props) {
  const areas = freeAreas({ ...facts, freeCategories: AppConfig.freeShippingCategory });
  if (!areas) return null;
  return (
    <Note icon="truck">
      {areas === AROUND_JAKARTA ? (
        `Free Delivery area ${areas} dengan min pembelanjaan Rp. 500.000*`
      ) : (
        <>
          <SecondaryTextBold>Free Shipping</SecondaryTextBold>
          {`\n${areas}`}
        </>
      )}
    </Note>
  );
}
