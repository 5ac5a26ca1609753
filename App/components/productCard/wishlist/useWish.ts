import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useCustomerState } from '@/store/useCustomerState';
import UserActions from '@/store/user';
import type { WishlistChange } from '@/types/customer';

export type WishMethod = WishlistChange['method'];

const WORKED = { add: 'Berhasil menambah ke wishlist', delete: 'Berhasil menghapus dari wishlist' };

const idle = { isBusy: false, outcome: null as boolean | null };

/** Whether a variant is in the wishlist, and the way to change that. */
export function useWish(sku: string) {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector(({ user }) => Boolean(user.wishlist?.skus.includes(sku)));
  /** `outcome` is the result of the last change, until the store's wishlist shows it too. */
  const [{ isBusy, outcome }, setState] = useCustomerState(idle);
  if (outcome === isKnown) setState({ isBusy, outcome: null });

  /** When the change has ended, `onEnd` gets a text for the shopper, and `settle` whether it was made. */
  const change = (
    wish: Omit<WishlistChange, 'sku'>,
    onEnd?: (message: string, sku: string, method: WishMethod) => void,
    settle?: (isMade: boolean) => void,
  ) => {
    const { method } = wish;
    setState({ isBusy: true, outcome });
    dispatch(
      UserActions.userToggleWishlistRequest({ ...wish, sku }, (failure, message) => {
        setState({ isBusy: false, outcome: failure === null ? method === 'add' : outcome });
        settle?.(failure === null);
        onEnd?.(failure ?? (message || WORKED[method]), sku, method);
      }),
    );
  };

  return { isListed: outcome ?? isKnown, isBusy, change };
}
