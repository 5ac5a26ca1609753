import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import { useStore } from 'react-redux';
import { useDistrict } from '@/components/delivery/district/useDistrict';
import { useMessages } from '@/kit/page/useMessages';
import type { RootState } from '@/store/records';
import { shownVariant } from '../variants/shownVariant';
import type { ProductDetailContext, ProductDetailState } from './ProductDetailContext';
import { initialStates, type ProductPageRecord, reducer } from './productRecord';
import { actions } from './productRequests';
import { useAvailability } from './useAvailability';

const atFirst: ProductDetailState = { activeVariant: null, quantity: 1 };

/** While the stock of another variant is loading, the stock of the former one is hidden. */
const current = (record: ProductPageRecord): ProductPageRecord => ({
  ...record,
  stock: record.fetchingStock ? null : record.stock,
  maxStock: record.fetchingMaxStock ? null : record.maxStock,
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
  const { snackbar, tell, tellWithAction } = useMessages();
  const store = useStore<RootState>();
  const [requests] = useState(() =>
    actions({
      dispatch,
      storeCode: () => store.getState().storeNewRetail.data?.store_code ?? '',
    }),
  );

  const load = () => requests.getProductDetail(key, route.params?.isScanned);
  const start = useEffectEvent(load);
  useEffect(() => {
    start();
    return () => requests.initProductDetailPage();
  }, [requests]);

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
    setParentState: (fields) => setChosen((before) => ({ ...before, ...fields })),
    callSnackbar: tell,
    callSnackbarWithAction: (message, action, onAction = openWishlist) =>
      tellWithAction(message, action, onAction),
  };
  useAvailability(page);

  return { page, snackbar, load, refresh };
}
