import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import UserActions from '@/store/user';
import type { WishlistChange } from '@/types/customer';
import { skuOf } from '../facts';

export type WishMethod = WishlistChange['method'];

const WORKED = { add: 'Berhasil menambah ke wishlist', delete: 'Berhasil menghapus dari wishlist' };

/** Whether a variant is in the wishlist, and the way to change that. */
export function useWish(sku: string) {
  const dispatch = useAppDispatch();
  const isListed = useAppSelector(({ user }) =>
    Boolean(user.wishlist?.items?.some((item) => skuOf(item) === sku)),
  );
  const isReloading = useAppSelector(({ user }) => user.fetchingWishlist);
  const [step, setStep] = useState<'idle' | 'changing' | 'reloading'>('idle');
  // The heart follows the wishlist, which is loaded anew after each change.
  if (step === 'reloading' && !isReloading) setStep('idle');

  /** The callback gets a text for the shopper when the change has ended, well or not. */
  const change = (
    wish: Omit<WishlistChange, 'sku'>,
    onEnd?: (message: string, sku: string, method: WishMethod) => void,
  ) => {
    const { method } = wish;
    setStep('changing');
    dispatch(
      UserActions.userToggleWishlistRequest({ ...wish, sku }, (failure, message) => {
        setStep(failure === null ? 'reloading' : 'idle');
        onEnd?.(failure ?? (message || WORKED[method]), sku, method);
      }),
    );
  };

  return { isListed, isBusy: step !== 'idle', change };
}
