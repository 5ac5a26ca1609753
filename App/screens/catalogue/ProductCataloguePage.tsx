import { useEffect } from 'react';
import Page from '@/components/Page';
import ProductCard from '@/components/product/ProductCard';
import ProductGrid from '@/components/product/ProductGrid';
import { useApiRequest } from '@/library/http/apiRequest';
import type { ProductPage } from '@/types/catalogue';

export default function ProductCataloguePage() {
  const { get, data } = useApiRequest<ProductPage>();
  useEffect(() => {
    get(
      '/product/v2/category/furniture.html?from=0&size=400&sort=matching&brands=&variant_attributes=&minprice=&maxprice=&express_courier=&delivery_method=&storeCode=&labels=&keyword=&isRuleBased=false&categoryId=&boost=',
    );
  }, [get]);
  return (
    <Page>
      <ProductGrid rows={data?.products ?? []} keyOf={(p) => p.variants[0]?.sku ?? ''}>
        {(item) => <ProductCard itemData={item} fromProductList style={{ width: '100%' }} />}
      </ProductGrid>
    </Page>
  );
}
