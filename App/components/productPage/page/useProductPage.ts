import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useDistrict } from '@/components/delivery/district/useDistrict';
import { useAutoRefetch } from '@/http/useAutoRefetch';
import { useMessages } from '@/kit/page/useMessages';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/records';
import type { Product } from '@/types/product';
import { shownVariant } from '../variants/shownVariant';
import type { ProductDetailContext, ProductDetailState } from './ProductDetailContext';
import {
  initialStates,
  type ProductPageAction,
  type ProductPageRecord,
  reducer,
} from './productRecord';
import { createProductRequests } from './productRequests';
import { useAvailability } from './useAvailability';

const firstChoice: ProductDetailState = { activeVariant: null, quantity: 1 };

/** While the stock of another variant is loading, the stock of the former one is hidden. */
const hideOldStock = (record: ProductPageRecord): ProductPageRecord => ({
  ...record,
  stock: record.fetchingStock ? null : record.stock,
  maxStock: record.fetchingMaxStock ? null : record.maxStock,
});

/** Finds the chosen variant in a refetched product, so that the shopper's choice stays. */
const choiceIn =
  ({ variants }: Product) =>
  (choice: ProductDetailState): ProductDetailState => ({
    ...choice,
    activeVariant: variants.find(({ sku }) => sku === choice.activeVariant?.sku) ?? null,
  });

/**
 * The data of an open product page: the product, the chosen variant and quantity, the stock and the
 * delivery. The parts of the page read it through the page context.
 */
export function useProductPage(
  key: string,
  { navigation, route }: Pick<ProductDetailContext, 'navigation' | 'route'>,
) {
  const [record, dispatch] = useReducer(reducer, initialStates);
  const [choice, setChoice] = useState(firstChoice);
  // The wishlist may return to this page, for another variant than the one chosen here.
  const [openedWith, setOpenedWith] = useState(route.params);
  if (openedWith !== route.params) {
    setOpenedWith(route.params);
    if (route.params?.chosenSku) setChoice((before) => ({ ...before, activeVariant: null }));
  }
  const destination = useDistrict();
  const { snackbar, tell, tellWithAction } = useMessages(record.payload?.name);
  const store = useStore<RootState>();
  const show = (action: ProductPageAction) => {
    dispatch(action);
    if (action.type === 'refetched') setChoice(choiceIn(action.data));
  };
  const [requests] = useState(() =>
    createProductRequests({
      dispatch: show,
      storeCode: () => store.getState().storeNewRetail.data?.store_code ?? '',
    }),
  );

  const load = () => requests.getProductDetail(key, route.params?.isScanned);
  const start = useEffectEvent(load);
  useEffect(() => {
    start();
    return () => requests.initProductDetailPage();
  }, [requests]);

  useAutoRefetch(requests);

  // The price and the stock depend on the store that the shopper is in.
  const storeCode = useAppSelector(({ storeNewRetail }) => storeNewRetail.data?.store_code);
  const lastStoreCode = useRef(storeCode);
  useEffect(() => {
    if (storeCode === lastStoreCode.current) return;
    lastStoreCode.current = storeCode;
    requests.refetchProduct();
  }, [requests, storeCode]);

  const refresh = async () => {
    setChoice((before) => ({ ...before, quantity: firstChoice.quantity }));
    snackbar.current?.forceClose();
    const failure = await load();
    if (failure) snackbar.current?.call(failure, 'error');
  };

  const openWishlist = () => navigation.navigate('WishlistPage');
  const page: ProductDetailContext = {
    ...hideOldStock(record),
    activeVariant: shownVariant(record.payload, choice.activeVariant, route.params),
    quantity: choice.quantity,
    destination,
    navigation,
    route,
    actions: requests,
    refetch: requests.refetchProduct,
    setParentState: (fields) => setChoice((before) => ({ ...before, ...fields })),
    callSnackbar: tell,
    callSnackbarWithAction: (message, action, onAction = openWishlist) =>
      tellWithAction(message, action, onAction),
  };
  useAvailability(page);

  return { page, snackbar, load, refresh };
}
