import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import UserActions from '@/store/user';
import type { WishlistChange } from '@/types/customer';

export type WishMethod = WishlistChange['method'];

const WORKED = { add: 'Berhasil menambah ke wishlist', delete: 'Berhasil menghapus dari wishlist' };

/** Whether a variant is in the wishlist, and the way to change that. */
export function useWish(sku: string) {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector(({ user }) => Boolean(user.wishlist?.skus.includes(sku)));
  const [isBusy, setIsBusy] = useState(false);
  /** The result of the last change, until the store's wishlist shows it too. */
  const [outcome, setOutcome] = useState<boolean | null>(null);
  if (outcome === isKnown) setOutcome(null);

  /** The callback gets a text for the shopper when the change has ended, well or not. */
  const change = (
    wish: Omit<WishlistChange, 'sku'>,
    onEnd?: (message: string, sku: string, method: WishMethod) => void,
  ) => {
    const { method } = wish;
    setIsBusy(true);
    dispatch(
      UserActions.userToggleWishlistRequest({ ...wish, sku }, (failure, message) => {
        setIsBusy(false);
        if (failure === null) setOutcome(method === 'add');
        onEnd?.(failure ?? (message || WORKED[method]), sku, method);
      }),
    );
  };

  return { isListed: outcome ?? isKnown, isBusy, change };
}
