import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useEachVisit } from '@/kit/page/useEachVisit';
import CartActions from '@/store/cart';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/records';
import { VISIT_MS } from '@/store/storeData';
import StoreNewRetailActions from '@/store/storeNewRetail';
import UserActions from '@/store/user';
import type { StoreNewRetailData } from '@/types/store';

/** "missed" means that no store was found for the last code. Other codes still count. */
type Step = 'ready' | 'lookingUp' | 'welcome' | 'missed';

/** The store that the cart is from. A visit that has ended by itself leaves it there for a while. */
function storeOfCart({ storeNewRetail, storeData }: RootState) {
  const { store_code, time_expire = '' } = storeData.data ?? {};
  const isLate = Date.now() - Date.parse(time_expire) > VISIT_MS;
  return storeNewRetail.data?.store_code ?? (isLate ? undefined : store_code);
}

/**
 * Checks the shopper in to a store. A store visit has a cart of its own, so the cart before it is
 * dropped, but only once the store is known, and not if it is from that store already. A shopper who
 * leaves the page before that isn't checked in.
 */
export function useCheckIn() {
  const dispatch = useAppDispatch();
  const records = useStore<RootState>();
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const [step, setStep] = useState<Step>('ready');
  const [store, setStore] = useState<StoreNewRetailData | null>(null);
  const awaited = useRef<string | null>(null);
  /** The missed code, as long as nobody can tell whose it is. */
  const [lost, setLost] = useState<string | null>(null);

  const checkIn = (code: string) => {
    const cartOf = storeOfCart(records.getState());
    awaited.current = code;
    setStep('lookingUp');
    dispatch(
      StoreNewRetailActions.retrieveStoreNewRetail(code, (_failure, found) => {
        if (awaited.current !== code) return;
        awaited.current = null;
        setStep(found ? 'welcome' : 'missed');
        setLost(records.getState().storeNewRetail.isUnanswered ? code : null);
        if (!found) return;
        setStore(found);
        if (found.store_code !== cartOf) dispatch(CartActions.cartDeleteRequest());
        if (isSignedIn) dispatch(UserActions.userGetAllWishlistRequest());
      }),
    );
  };

  useEachVisit(() => () => {
    if (!awaited.current) return;
    awaited.current = null;
    setStep('ready');
    dispatch(StoreNewRetailActions.getStoreNewRetail());
  });

  return {
    step,
    /** The store that the shopper has entered last from this page. */
    store,
    /** Codes have to wait. */
    isBusy: step === 'lookingUp' || step === 'welcome',
    checkIn,
    refuse: () => {
      setStep('missed');
      setLost(null);
    },
    isLost: lost !== null,
    /** Looks a lost code up again; one that belongs to no store makes room for another. */
    retry: () => (lost === null ? setStep('ready') : checkIn(lost)),
    close: () => setStep('ready'),
  };
}
