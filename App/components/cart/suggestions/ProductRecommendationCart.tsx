import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { pageTypeVue } from '@/shop/analytics';
import { vueAiRecommendation } from '@/shop/recommendations';
import { useAppSelector } from '@/store/hooks';
import type { ProductListItem } from '@/types/product';
import type { RecommendationOrigin } from '@/types/recommendation';
import ProductStrip, { type StripProps } from './ProductStrip';

export interface ProductRecommendationCartRef {
  /** The products on the screen; empty until they have loaded. */
  recommendations: ProductListItem[];
  fetchRecommendations: () => Promise<void>;
}

interface Props extends StripProps {
  ref?: Ref<ProductRecommendationCartRef>;
  referrerPage?: string;
}

const itmData = {
  itm_source: 'recommendation-cart',
  itm_campaign: 'cart-product-recommendation',
};

/** About as high as the strip. */
const ROOM = 396;

/** Recommended products for the cart. The screen tells the strip when to load them. */
export default function ProductRecommendationCart({ ref, referrerPage, ...props }: Props) {
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const [products, setProducts] = useState<ProductListItem[]>();
  const [recommendation, setRecommendation] = useState<RecommendationOrigin>();
  const [isRequested, setIsRequested] = useState(false);
  const fetching = useRef(false);

  useImperativeHandle(ref, () => ({
    recommendations: products ?? [],
    async fetchRecommendations() {
      if (fetching.current) return;
      fetching.current = true;
      setIsRequested(true);
      const answer = await vueAiRecommendation(customerId, pageTypeVue.CART);
      fetching.current = false;
      const [module] = answer.data_module ?? [];
      setProducts(module?.data ?? []);
      if (!module) return;
      setRecommendation({
        variation: 'Vue',
        from: 'cart',
        moduleId: module.module_id,
        moduleName: module.module_name,
        journeyMetadata: answer._journey_metadata,
        referrerPage,
      });
    },
  }));

  if (!isRequested) return <View style={{ height: ROOM }} />;
  if (products?.length === 0) return null;
  return (
    <ProductStrip
      {...props}
      title="Rekomendasi untuk Anda"
      products={products}
      itmData={itmData}
      page="productrecommendationcart"
      recommendation={recommendation}
    />
  );
}
