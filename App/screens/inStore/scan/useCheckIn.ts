import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import CartActions from '@/store/cart';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import StoreNewRetailActions from '@/store/storeNewRetail';
import UserActions from '@/store/user';
import type { StoreNewRetailData } from '@/types/store';

/**
 * Begins the shopping in a store. It has a cart of its own, so the one before goes, but only once
 * the store is known, and never by a second look at the code of the store the shopper is in. Who
 * leaves the page before that has not checked in.
 */
export function useCheckIn() {
  const dispatch = useAppDispatch();
  const here = useAppSelector(({ storeNewRetail }) => storeNewRetail.data?.store_code);
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const [isLookingUp, setIsLookingUp] = useState(false);
  const [store, setStore] = useState<StoreNewRetailData | null>(null);
  const [isInvalid, setIsInvalid] = useState(false);
  const awaited = useRef<string | null>(null);

  const checkIn = (code: string) => {
    awaited.current = code;
    setIsLookingUp(true);
    dispatch(
      StoreNewRetailActions.retrieveStoreNewRetail(code, (_failure, found) => {
        if (awaited.current !== code) return;
        awaited.current = null;
        setIsLookingUp(false);
        setIsInvalid(!found);
        setStore(found);
        if (!found) return;
        if (found.store_code !== here) dispatch(CartActions.cartDeleteRequest());
        if (isSignedIn) dispatch(UserActions.userGetAllWishlistRequest());
      }),
    );
  };

  useFocusEffect(
    useCallback(
      () => () => {
        if (!awaited.current) return;
        awaited.current = null;
        setIsLookingUp(false);
        dispatch(StoreNewRetailActions.getStoreNewRetail());
      },
      [dispatch],
    ),
  );

  return {
    /** Welcomes the shopper. */
    store,
    /** The last code belonged to no store; another one counts all the same. */
    isInvalid,
    /** Codes have to wait. */
    isBusy: isLookingUp || store !== null,
    checkIn,
    refuse: () => setIsInvalid(true),
    close: () => {
      setIsInvalid(false);
      setStore(null);
    },
  };
}
