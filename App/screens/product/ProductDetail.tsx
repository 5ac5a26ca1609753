import { useEffect, useEffectEvent, useRef, useState } from 'react';
import HeaderComponent from '@/components/header/HeaderComponent';
import Lottie from '@/components/kit/animation/Lottie';
import { ContextProvider } from '@/components/kit/context/PageContext';
import EmptyView from '@/components/kit/page/EmptyView';
import Page from '@/components/kit/page/Page';
import RefreshControl from '@/components/kit/page/RefreshControl';
import type { SnackbarRef } from '@/components/kit/page/Snackbar';
import { isStoreOnly } from '@/components/productCard/facts';
import AddToCartButton from '@/components/productPage/buying/AddToCartButton';
import type {
  ProductDetailContext,
  ProductDetailState,
} from '@/components/productPage/page/ProductDetailContext';
import { useProductPage } from '@/components/productPage/page/useProductPage';
import type { ScreenProps } from '@/navigation/params';
import { shownVariant } from './openedProduct';
import ProductBody from './ProductBody';
import ProductLoading from './ProductLoading';

interface Props extends ScreenProps<'ProductDetailPage'> {
  urlKey: string;
}

export default function ProductDetail({ urlKey, navigation, route }: Props) {
  const { itemData, images, isScanned } = route.params ?? {};
  const { record, actions } = useProductPage();
  const { payload, fetching, err } = record;
  const [state, setState] = useState<ProductDetailState>({ activeVariant: null, quantity: 1 });
  const snackbar = useRef<SnackbarRef>(null);

  const load = () => actions.getProductDetail(urlKey, isScanned);
  const start = useEffectEvent(load);
  useEffect(() => {
    start();
    return () => actions.initProductDetailPage();
  }, [actions]);

  const openWishlist = () => navigation.navigate('WishlistPage');
  const activeVariant = shownVariant(payload, state.activeVariant, route.params);
  const context: ProductDetailContext = {
    ...record,
    ...state,
    activeVariant,
    navigation,
    route,
    actions,
    nonListingProduct: isStoreOnly(payload),
    totalInCart: payload?.total_in_cart,
    showReviewRating: true,
    url_key: payload?.brand?.url_key,
    setParentState: (fields) => setState((before) => ({ ...before, ...fields })),
    callSnackbar: (message, type, duration) => snackbar.current?.call(message, type, duration),
    callSnackbarWithAction: (message, action, onAction = openWishlist) =>
      snackbar.current?.callWithAction(message, action, onAction),
  };

  const refresh = async () => {
    setState((before) => ({ ...before, quantity: 1 }));
    snackbar.current?.forceClose();
    const failure = await load();
    if (failure) snackbar.current?.call(failure, 'error');
  };

  const isFound = !!activeVariant.sku;
  const isShown = isFound && !fetching;
  const isMissing = !fetching && !isFound && !!(payload ?? err);
  return (
    <ContextProvider value={context}>
      <Page
        scroll
        snackbar={snackbar}
        refreshControl={<RefreshControl refreshing={fetching && isFound} onRefresh={refresh} />}
        header={<HeaderComponent back search cartIcon pageType="product" navigation={navigation} />}
        footer={isShown && <AddToCartButton />}
      >
        {isShown && <ProductBody />}
        {isMissing && (
          <EmptyView
            title="Kami tidak dapat menemukan apa yang Anda cari."
            text={err ?? ''}
            action={{ title: 'Coba lagi', onPress: load }}
          >
            <Lottie notfound customSize={160} />
          </EmptyView>
        )}
        {!isShown && !isMissing && (
          <ProductLoading
            name={itemData?.name}
            picture={(images ?? itemData?.variants?.[0]?.images)?.[0]?.image_url}
          />
        )}
      </Page>
    </ContextProvider>
  );
}
