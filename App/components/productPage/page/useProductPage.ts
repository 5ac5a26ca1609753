import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import { useStore } from 'react-redux';
import { useDistrict } from '@/components/delivery/district/useDistrict';
import { useAutoRefetch } from '@/http/useAutoRefetch';
import { useMessages } from '@/kit/page/useMessages';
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

const atFirst: ProductDetailState = { activeVariant: null, quantity: 1 };

/** While the stock of another variant is loading, the stock of the former one is hidden. */
const current = (record: ProductPageRecord): ProductPageRecord => ({
  ...record,
  stock: record.fetchingStock ? null : record.stock,
  maxStock: record.fetchingMaxStock ? null : record.maxStock,
});

/** Finds the chosen variant in a renewed product, so that the shopper's choice stays. */
const renewedIn =
  ({ variants }: Product) =>
  (chosen: ProductDetailState): ProductDetailState => ({
    ...chosen,
    activeVariant: variants.find(({ sku }) => sku === chosen.activeVariant?.sku) ?? null,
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
  const [chosen, setChosen] = useState(atFirst);
  const destination = useDistrict();
  const { snackbar, tell, tellWithAction } = useMessages(record.payload?.name);
  const store = useStore<RootState>();
  const show = (action: ProductPageAction) => {
    dispatch(action);
    if (action.type === 'renewal') setChosen(renewedIn(action.data));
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

  const refresh = async () => {
    setChosen((before) => ({ ...before, quantity: atFirst.quantity }));
    snackbar.current?.forceClose();
    const failure = await load();
    if (failure) snackbar.current?.call(failure, 'error');
  };

  const openWishlist = () => navigation.navigate('WishlistPage');
  const page: ProductDetailContext = {
    ...current(record),
    activeVariant: shownVariant(record.payload, chosen.activeVariant, route.params),
    quantity: chosen.quantity,
    destination,
    navigation,
    route,
    actions: requests,
    renew: requests.renewProduct,
    setParentState: (fields) => setChosen((before) => ({ ...before, ...fields })),
    callSnackbar: tell,
    callSnackbarWithAction: (message, action, onAction = openWishlist) =>
      tellWithAction(message, action, onAction),
  };
  useAvailability(page);

  return { page, snackbar, load, refresh };
}
