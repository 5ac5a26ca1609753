import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useInFrontEffect } from '@/kit/page/useInFrontEffect';
import CartActions from '@/store/cart';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { keptValues } from '@/store/kept';
import type { RootState } from '@/store/records';
import { VISIT_MS } from '@/store/storeData';
import StoreNewRetailActions from '@/store/storeNewRetail';
import UserActions from '@/store/user';
import type { StoreNewRetailData } from '@/types/store';

/** "missed" means that no store was found for the last code. Other codes are still accepted. */
type Step = 'ready' | 'lookingUp' | 'welcome' | 'missed';

/** The code of the store that the cart belongs to, until two hours after the visit has expired. */
async function storeCodeOfCart({ storeNewRetail, storeData }: RootState) {
  const openStoreCode = storeNewRetail.data?.store_code;
  // After a start of the app, only the phone's storage knows the last visit.
  const visit = storeData.data ?? (await keptValues.storeVisit.read());
  const isLongOver = Date.now() - Date.parse(visit?.time_expire ?? '') > VISIT_MS;
  return isLongOver ? undefined : (openStoreCode ?? visit?.store_code);
}

/**
 * Checks the shopper in to a store. A store visit has a cart of its own, so the earlier cart is
 * dropped once the store is known, unless it belongs to that store already. A shopper who leaves
 * the page before that isn't checked in.
 */
export function useCheckIn() {
  const dispatch = useAppDispatch();
  const records = useStore<RootState>();
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const [step, setStep] = useState<Step>('ready');
  const [store, setStore] = useState<StoreNewRetailData | null>(null);
  const [keepsCart, setKeepsCart] = useState(false);
  const awaitedCode = useRef<string | null>(null);
  /** The last code, if it couldn't be looked up and may still be valid. */
  const [lostCode, setLostCode] = useState<string | null>(null);

  const checkIn = (code: string) => {
    const cartStoreCode = storeCodeOfCart(records.getState());
    awaitedCode.current = code;
    setStep('lookingUp');
    dispatch(
      StoreNewRetailActions.retrieveStoreNewRetail(code, async (_failure, foundStore) => {
        if (awaitedCode.current !== code) return;
        awaitedCode.current = null;
        setStep(foundStore ? 'welcome' : 'missed');
        setLostCode(records.getState().storeNewRetail.isUnanswered ? code : null);
        if (!foundStore) return;
        setStore(foundStore);
        if (isSignedIn) dispatch(UserActions.userGetAllWishlistRequest());
        const isCartOfStore = foundStore.store_code === (await cartStoreCode);
        setKeepsCart(isCartOfStore);
        if (!isCartOfStore) dispatch(CartActions.cartDeleteRequest());
      }),
    );
  };

  useInFrontEffect(() => () => {
    if (!awaitedCode.current) return;
    awaitedCode.current = null;
    setStep('ready');
    dispatch(StoreNewRetailActions.getStoreNewRetail());
  });

  return {
    step,
    /** The store that the shopper has entered last from this page. */
    store,
    /** The cart belongs to that store already. */
    keepsCart,
    /** New codes are ignored. */
    isBusy: step === 'lookingUp' || step === 'welcome',
    checkIn,
    refuse: () => {
      setStep('missed');
      setLostCode(null);
    },
    isLost: lostCode !== null,
    /** Looks up a lost code again; after an invalid one, the shopper can scan another. */
    retry: () => (lostCode === null ? setStep('ready') : checkIn(lostCode)),
    close: () => setStep('ready'),
  };
}
