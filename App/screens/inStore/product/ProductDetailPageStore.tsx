import HeaderComponent from '@/components/header/HeaderComponent';
import InitStoreNewRetail from '@/components/inStore/session/InitStoreNewRetail';
import { firstVariant } from '@/components/productCard/facts';
import AddToCartButton from '@/components/productPage/buying/AddToCartButton';
import { useProductPage } from '@/components/productPage/page/useProductPage';
import { ContextProvider } from '@/kit/context/PageContext';
import RefreshControl from '@/kit/list/RefreshControl';
import Answer from '@/kit/page/Answer';
import Page from '@/kit/page/Page';
import { useInFrontEffect } from '@/kit/page/useInFrontEffect';
import { Replace } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params';
import { useAppSelector } from '@/store/hooks';
import StoreProduct, { notFound } from './StoreProduct';

/** A product that only stores sell, for a customer who shops in one. */
export default function ProductDetailPageStore({
  navigation,
  route,
}: ScreenProps<'ProductDetailPageStore'>) {
  const { itemData, chosenSku, isScanned = false } = route.params ?? {};
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const isInStore = useAppSelector(({ storeNewRetail }) => Boolean(storeNewRetail.data));
  const sku = firstVariant(itemData)?.sku ?? '';
  const { page, snackbar, load, refresh } = useProductPage(sku, { navigation, route });
  const { payload, activeVariant, fetching, err } = page;

  // On a slow network, the shopper may have gone on before this page's code is loaded.
  useInFrontEffect((isReturn) => {
    if (!isReturn && !(isSignedIn && isInStore))
      Replace('StoreNewRetailValidation', { itemData, chosenSku, isScanned });
  });

  const isShown = !fetching && Boolean(activeVariant?.sku);
  return (
    <ContextProvider value={page}>
      <Page
        scroll
        snackbar={snackbar}
        refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
        header={
          <HeaderComponent back search cartIcon pageType="product-store" navigation={navigation} />
        }
        footer={isShown && <AddToCartButton />}
      >
        <Answer
          data={fetching ? null : payload}
          error={err}
          fetching={fetching}
          onRetry={load}
          isEmpty={() => !activeVariant?.sku}
          empty={notFound}
        >
          {(product) => <StoreProduct product={product} />}
        </Answer>
        <InitStoreNewRetail checkOnly />
      </Page>
    </ContextProvider>
  );
}
