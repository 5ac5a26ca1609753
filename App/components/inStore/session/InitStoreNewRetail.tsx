import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { isUnexpired } from '@/basics/clock';
import { showToast } from '@/kit/toast/toasts';
import { appState } from '@/platform/appState';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/records';
import StoreDataActions, { VISIT_MS } from '@/store/storeData';
import StoreNewRetailActions from '@/store/storeNewRetail';

interface Props {
  /** Leaves it to the home tab to end the visit with a message, and only makes sure that it ends. */
  checkOnly?: boolean;
}

/** Ends the visit to a store when its time is over; the cart stays. */
export default function InitStoreNewRetail({ checkOnly }: Props) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const storeCode = useAppSelector(({ storeNewRetail }) => storeNewRetail.data?.store_code);
  const visit = useAppSelector(({ storeData }) => storeData.data);
  const end = visit?.store_code === storeCode ? visit?.time_expire : undefined;

  const ask = useEffectEvent((code: string) => {
    if (!store.getState().storeData.fetching)
      dispatch(StoreDataActions.storeDataRequest({ store_code: code }));
  });
  const isTimed = Boolean(end);
  useEffect(() => {
    if (storeCode && !isTimed) ask(storeCode);
  }, [storeCode, isTimed]);

  const finish = useEffectEvent(() => {
    if (!store.getState().storeNewRetail.data) return;
    dispatch(StoreNewRetailActions.setStoreNewRetail(null));
    if (!checkOnly)
      showToast('Sesi belanja Anda di toko telah berakhir. Keranjang Anda tetap ada.');
  });
  useEffect(() => {
    if (!end) return;
    const check = () => {
      if (!isUnexpired(Date.parse(end), VISIT_MS)) finish();
    };
    check();
    // It doesn't check the time again: the phone's clock may have been put back meanwhile.
    const timer = setTimeout(
      () => finish(),
      Math.max(0, Date.parse(end) - Date.now()) + (checkOnly ? 1000 : 0),
    );
    const stop = appState.onChange((isActive) => isActive && check());
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [end, checkOnly]);

  return null;
}
