import { useEffect, useEffectEvent, useRef } from 'react';
import type { EasyModalRef } from '../kit/modal/EasyModal';
import type { CatalogueListContext } from './listContext';

type Host = Pick<CatalogueListContext, 'flatlist' | 'dataProduct' | 'fetchingProduct'>;

/**
 * A modal that changes the page's product list: the list's answer closes it and shows the products
 * from the first.
 */
export function useClosingModal(
  { flatlist, dataProduct, fetchingProduct = false }: Host,
  isKeptOpen = false,
) {
  const modal = useRef<EasyModalRef>(null);
  const hasProducts = !!dataProduct?.products.length;
  const close = useEffectEvent(() => {
    if (isKeptOpen) return;
    // What is closed already has nothing to scroll for.
    modal.current?.setModal(false, () => {
      if (hasProducts)
        flatlist?.current?.scrollToIndex({ index: 0, viewPosition: 0.22, animated: true });
    });
  });
  useEffect(() => {
    if (!fetchingProduct) close();
  }, [fetchingProduct]);
  return modal;
}
