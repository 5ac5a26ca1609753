import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import CartActions from '@/store/cart';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import StoreNewRetailActions from '@/store/storeNewRetail';
import UserActions from '@/store/user';
import type { StoreNewRetailData } from '@/types/store';

/** "invalid": the last code belonged to no store. Another one counts all the same. */
type Step = 'ready' | 'lookingUp' | 'welcome' | 'invalid';

/**
 * Begins the shopping in a store. It has a cart of its own, so the one before goes, but only once
 * the store is known, and never by a second look at the code of the store the shopper is in. Who
 * leaves the page before that has not checked in.
 */
export function useCheckIn() {
  const dispatch = useAppDispatch();
  const here = useAppSelector(({ storeNewRetail }) => storeNewRetail.data?.store_code);
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const [step, setStep] = useState<Step>('ready');
  const [store, setStore] = useState<StoreNewRetailData | null>(null);
  const awaited = useRef<string | null>(null);

  const checkIn = (code: string) => {
    awaited.current = code;
    setStep('lookingUp');
    dispatch(
      StoreNewRetailActions.retrieveStoreNewRetail(code, (_failure, found) => {
        if (awaited.current !== code) return;
        awaited.current = null;
        setStep(found ? 'welcome' : 'invalid');
        if (!found) return;
        setStore(found);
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
        setStep('ready');
        dispatch(StoreNewRetailActions.getStoreNewRetail());
      },
      [dispatch],
    ),
  );

  return {
    step,
    /** The last one that the shopper has entered from this page. */
    store,
    /** Codes have to wait. */
    isBusy: step === 'lookingUp' || step === 'welcome',
    checkIn,
    refuse: () => setStep('invalid'),
    close: () => setStep('ready'),
  };
}
