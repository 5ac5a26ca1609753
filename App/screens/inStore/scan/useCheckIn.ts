import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import CartActions from '@/store/cart';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import StoreNewRetailActions from '@/store/storeNewRetail';
import UserActions from '@/store/user';
import type { StoreNewRetailData } from '@/types/store';

/** "invalid" means that the last code belonged to no store. Other codes still count. */
type Step = 'ready' | 'lookingUp' | 'welcome' | 'invalid';

/**
 * Checks the shopper in to a store. A store visit has a cart of its own, so the cart before it is
 * dropped, but only once the store is known, and not if the shopper is in that store already. A
 * shopper who leaves the page before that isn't checked in.
 */
export function useCheckIn() {
  const dispatch = useAppDispatch();
  const here = useAppSelector(({ storeNewRetail }) => storeNewRetail.data?.store_code);
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const [step, setStep] = useState<Step>('ready');
  const [store, setStore] = useState<StoreNewRetailData | null>(null);
  const awaited = useRef<string | null>(null);
  /** The last code, if no store was found for it. */
  const [missed, setMissed] = useState<string | null>(null);

  const checkIn = (code: string) => {
    awaited.current = code;
    setStep('lookingUp');
    dispatch(
      StoreNewRetailActions.retrieveStoreNewRetail(code, (_failure, found) => {
        if (awaited.current !== code) return;
        awaited.current = null;
        setStep(found ? 'welcome' : 'invalid');
        setMissed(found ? null : code);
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
    /** The store that the shopper has entered last from this page. */
    store,
    /** Codes have to wait. */
    isBusy: step === 'lookingUp' || step === 'welcome',
    checkIn,
    refuse: () => {
      setStep('invalid');
      setMissed(null);
    },
    /** Looks the last code up again; one that could belong to no store makes room for another. */
    retry: () => (missed ? checkIn(missed) : setStep('ready')),
    close: () => setStep('ready'),
  };
}
