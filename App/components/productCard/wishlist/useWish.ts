import { useAppSelector } from '@/store/hooks';
import { useChange } from '@/store/useChange';
import { useCustomerState } from '@/store/useCustomerState';
import UserActions from '@/store/user';
import type { WishlistChange } from '@/types/customer';

export type WishMethod = WishlistChange['method'];

const WORKED = { add: 'Berhasil menambah ke wishlist', delete: 'Berhasil menghapus dari wishlist' };

/** Whether a variant is in the wishlist, and a function to change that. */
export function useWish(sku: string) {
  const { isSending, send } = useChange(UserActions.userToggleWishlistRequest, {
    isIdempotent: true,
  });
  const isInWishlist = useAppSelector(({ user }) => Boolean(user.wishlist?.skus.includes(sku)));
  /** The result of the last change, until the store's wishlist shows it too. */
  const [outcome, setOutcome] = useCustomerState<boolean | null>(null);
  if (outcome === isInWishlist) setOutcome(null);

  /** When the change has ended, `onEnd` gets a message for the shopper, `settle` the outcome. */
  const change = (
    wish: Omit<WishlistChange, 'sku'>,
    onEnd?: (message: string, sku: string, method: WishMethod) => void,
    settle?: (isMade: boolean) => void,
  ) => {
    const { method } = wish;
    send({ ...wish, sku }, (failure, message) => {
      if (failure === null) setOutcome(method === 'add');
      settle?.(failure === null);
      onEnd?.(failure ?? (message || WORKED[method]), sku, method);
    });
  };

  return { isListed: outcome ?? isInWishlist, isBusy: isSending, change };
}
