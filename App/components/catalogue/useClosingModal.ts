import { useEffect, useEffectEvent, useRef } from 'react';
import type { EasyModalRef } from '@/kit/modal/EasyModal';
import type { CatalogueListContext } from './listContext';

type Host = Pick<CatalogueListContext, 'flatlist' | 'dataProduct' | 'fetchingProduct'>;

/**
 * A modal that changes the page's product list. When the list has loaded, the modal closes and the
 * list scrolls to its first product.
 */
export function useClosingModal(
  { flatlist, dataProduct, fetchingProduct = false }: Host,
  isKeptOpen = false,
) {
  const modal = useRef<EasyModalRef>(null);
  const hasProducts = !!dataProduct?.products.length;
  const close = useEffectEvent(() => {
    if (isKeptOpen) return;
    // `setModal` skips this callback if the modal is closed already.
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
