import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useInFront } from '@/kit/page/useInFront';
import { useLastValue } from '@/kit/page/useLastValue';
import { appState } from '@/platform/appState';
import { position } from '@/platform/position';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import LocationActions from '@/store/location';
import StoreLocationActions from '@/store/storeLocation';
import type { Position } from '@/types/region';
import { nearestFirst } from './storeRows';

/** The brand's furniture stores within 20 km, at most 20 of them. */
const AROUND = { store: 'NWK', radius: 20, limit: 20 };

/** How long a shopper waits for the nearest stores before the list shows all stores. */
const WAIT = 8000;

/** The steps of each visit. Once the list has settled, late answers don't change it. */
type Step = 'locating' | 'requested' | 'settled';

/**
 * The stores nearest to the shopper. The phone reports its position only while the screen is in
 * front. If the nearest stores don't load in time, the list shows those of the last visit or all
 * stores, until the next visit: a later change would move the list under the shopper's finger.
 */
export function useNearestStores() {
  const dispatch = useAppDispatch();
  const isInFront = useInFront();
  const { longLatLocation, errLongLatLocation } = useAppSelector(({ location }) => location);
  const allStores = useAppSelector(({ storeLocation }) => storeLocation);
  const [shopper, setShopper] = useState<Position | null>(null);
  const [step, setStep] = useState<Step>('locating');
  /** Set once the list may show all stores, sorted by their distance to `from`. */
  const [fallback, setFallback] = useState<{ from: Position | null }>();

  const nearestStores = useLastValue(step === 'settled' ? null : longLatLocation);
  const settle = () => {
    setStep('settled');
    setFallback({ from: shopper });
  };
  if (step === 'requested' && errLongLatLocation) settle();

  const giveUp = useEffectEvent(() => {
    if (step !== 'settled') settle();
  });
  const load = () => dispatch(StoreLocationActions.storeLocationRequest());
  const hasVisited = useRef(false);
  const arrive = useEffectEvent(() => {
    if (!hasVisited.current || allStores.err) load();
    hasVisited.current = true;
  });

  // A long look at another app begins a new visit, as the shopper may have travelled. The phone's
  // question about the position counts as one, so it would come again at once after a refusal if
  // this didn't wait for a position.
  const [absences, setAbsences] = useState(appState.longAbsences);
  useEffect(() => {
    if (!shopper) return;
    return appState.onChange((isActive) => isActive && setAbsences(appState.longAbsences()));
  }, [shopper]);

  const visit = isInFront ? absences : null;
  useEffect(() => {
    if (visit === null) return;
    arrive();
    let hasLeft = false;
    let hasAsked = false;
    let stop = () => {};
    // While a phone's question covers the list, nothing is decided.
    let timer = setTimeout(() => appState.isActive() && giveUp(), WAIT);
    position.askPermission().then((isGranted) => {
      if (hasLeft) return;
      if (!isGranted) return giveUp();
      clearTimeout(timer);
      timer = setTimeout(() => giveUp(), WAIT);
      stop = position.watch((newPosition) => {
        setShopper(newPosition);
        if (hasAsked) return;
        hasAsked = true;
        const { longitude, latitude } = newPosition;
        dispatch(LocationActions.longLatLocationRequest({ longitude, latitude, ...AROUND }));
        setStep((before) => (before === 'settled' ? before : 'requested'));
      });
    });
    return () => {
      hasLeft = true;
      clearTimeout(timer);
      stop();
      setStep('locating');
    };
  }, [visit, dispatch]);

  return {
    shopper,
    all: allStores,
    nearest: {
      /** Null while the stores are loading. */
      data:
        nearestStores ??
        (fallback && allStores.data ? nearestFirst(allStores.data, fallback.from) : null),
      err: fallback ? allStores.err : null,
    },
    load,
  };
}
