import { useState } from 'react';
import CartActions from '@/store/cart';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import StoreNewRetailActions from '@/store/storeNewRetail';
import UserActions from '@/store/user';
import type { StoreNewRetailData } from '@/types/store';

/** What the shopper is told: the store that welcomes them, or that the code is none. */
export type CheckInOutcome = StoreNewRetailData | 'invalid' | null;

/**
 * Begins the shopping in a store. It has a cart of its own, so the one before goes, but only once
 * the store is known, and never by a second look at the code of the store the shopper is in.
 */
export function useCheckIn() {
  const dispatch = useAppDispatch();
  const here = useAppSelector(({ storeNewRetail }) => storeNewRetail.data?.store_code);
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const [isBusy, setIsBusy] = useState(false);
  const [outcome, setOutcome] = useState<CheckInOutcome>(null);

  const checkIn = (code: string) => {
    setIsBusy(true);
    dispatch(
      StoreNewRetailActions.retrieveStoreNewRetail(code, (_failure, store) => {
        setIsBusy(false);
        setOutcome(store ?? 'invalid');
        if (!store) return;
        if (store.store_code !== here) dispatch(CartActions.cartDeleteRequest());
        if (isSignedIn) dispatch(UserActions.userGetAllWishlistRequest());
      }),
    );
  };

  return {
    outcome,
    /** Whatever the camera reads now has to wait. */
    isBusy: isBusy || outcome !== null,
    checkIn,
    refuse: () => setOutcome('invalid'),
    close: () => setOutcome(null),
  };
}
