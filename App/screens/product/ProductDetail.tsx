import { useState } from 'react';
import HeaderComponent from '@/components/header/HeaderComponent';
import { isStoreOnly } from '@/components/productCard/facts';
import ProductAddToCartBar from '@/components/productPage/buying/ProductAddToCartBar';
import type { ProductDetailContext } from '@/components/productPage/page/ProductDetailContext';
import { useProductPage } from '@/components/productPage/page/useProductPage';
import Lottie from '@/kit/animation/Lottie';
import { ContextProvider } from '@/kit/context/PageContext';
import RefreshControl from '@/kit/list/RefreshControl';
import EmptyView from '@/kit/page/EmptyView';
import FailureView from '@/kit/page/FailureView';
import Page from '@/kit/page/Page';
import SaidName from '@/kit/page/SaidName';
import type { ScreenProps } from '@/navigation/params';
import ProductBody from './ProductBody';

interface Props extends ScreenProps<'ProductDetailPage'> {
  urlKey: string;
}

export default function ProductDetail({ urlKey, navigation, route }: Props) {
  const { page, snackbar, load, refresh } = useProductPage(urlKey, { navigation, route });
  const { payload, activeVariant, fetching, err } = page;
  const [showAllReviewRating, handleShowAllReviewRating] = useState(false);
  const context: ProductDetailContext = {
    ...page,
    nonListingProduct: isStoreOnly(payload),
    totalInCart: payload?.total_in_cart,
    showReviewRating: true,
    url_key: payload?.brand?.url_key,
    showAllReviewRating,
    handleShowAllReviewRating,
  };

  const isFound = !!activeVariant?.sku;
  const isMissing = !fetching && !isFound && !!(payload ?? err);
  return (
    <ContextProvider value={context}>
      <SaidName name={payload?.name ?? route.params?.itemData?.name} />
      <Page
        scroll
        snackbar={snackbar}
        refreshControl={<RefreshControl refreshing={fetching && isFound} onRefresh={refresh} />}
        header={<HeaderComponent back search cartIcon pageType="product" navigation={navigation} />}
        footer={isFound && <ProductAddToCartBar />}
      >
        {!isMissing ? (
          <ProductBody />
        ) : err && !page.isRefused ? (
          <FailureView error={err} onRetry={load} />
        ) : (
          <EmptyView
            title="Kami tidak dapat menemukan apa yang Anda cari."
            text={err ?? ''}
            action={{ title: 'Coba Lagi', onPress: load }}
          >
            <Lottie notfound customSize={160} />
          </EmptyView>
        )}
      </Page>
    </ContextProvider>
  );
}
