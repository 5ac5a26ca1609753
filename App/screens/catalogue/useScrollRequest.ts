import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import ProductActions from '@/store/product';

/** Another screen may ask the list to go back to its first product. */
export function useScrollRequest(
  grid: RefObject<Pick<FlashListRef<unknown>, 'scrollToIndex'> | null>,
  hasProducts: boolean,
) {
  const dispatch = useAppDispatch();
  const isScrollRequested = useAppSelector(({ product }) => product.productScroll);
  useEffect(() => {
    if (!isScrollRequested || !hasProducts) return;
    grid.current?.scrollToIndex({ index: 0, animated: true }).catch(() => {});
    dispatch(ProductActions.productScrollInit());
  }, [isScrollRequested, hasProducts, dispatch, grid]);
}
