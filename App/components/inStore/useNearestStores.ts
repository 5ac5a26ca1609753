import { useEffect, useEffectEvent, useState } from 'react';
import { position } from '@/platform/position';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import LocationActions from '@/store/location';
import StoreLocationActions from '@/store/storeLocation';
import type { Position } from '@/types/region';
import { nearestFirst } from './storeRows';

/** Those of the brand's furniture stores that are worth the way. */
const AROUND = { store: 'NWK', radius: 20, limit: 20 };

/** How long a shopper waits for the nearest stores before all of them show. */
const WAIT = 8000;

/**
 * The stores around the shopper. The phone is asked for its position for as long as the list is
 * open, the back end once. When the nearest can't be had, or not in time, all stores take their
 * place for good: a list that changed later would do so under the finger.
 */
export function useNearestStores() {
  const dispatch = useAppDispatch();
  const { longLatLocation, errLongLatLocation } = useAppSelector(({ location }) => location);
  const all = useAppSelector(({ storeLocation }) => storeLocation);
  const [nearest, setNearest] = useState(longLatLocation);
  const [shopper, setShopper] = useState<Position | null>(null);
  /** Where all stores are sorted from, once they take the place of the nearest. */
  const [instead, setInstead] = useState<{ from: Position | null }>();

  // A new request empties the record; what is shown stays until its answer.
  if (longLatLocation && longLatLocation !== nearest && !instead) setNearest(longLatLocation);
  if (shopper && errLongLatLocation && !instead) setInstead({ from: shopper });

  const askAround = ({ longitude, latitude }: Position) =>
    dispatch(LocationActions.longLatLocationRequest({ longitude, latitude, ...AROUND }));
  const follow = useEffectEvent((found: Position) => {
    if (!shopper) askAround(found);
    setShopper(found);
  });
  const giveUp = useEffectEvent(() => setInstead((given) => given ?? { from: shopper }));
  const load = () => dispatch(StoreLocationActions.storeLocationRequest());

  useEffect(() => {
    let hasLeft = false;
    let stop = () => {};
    const timer = setTimeout(() => giveUp(), WAIT);
    dispatch(StoreLocationActions.storeLocationRequest());
    position.askPermission().then((granted) => {
      if (hasLeft) return;
      if (granted) stop = position.watch((found) => follow(found));
      else giveUp();
    });
    return () => {
      hasLeft = true;
      clearTimeout(timer);
      stop();
    };
  }, [dispatch]);

  return {
    shopper,
    all: all.data,
    /** Null as long as they are on their way. */
    stores: nearest ?? (instead && all.data ? nearestFirst(all.data, instead.from) : null),
    error: instead ? all.err : null,
    load,
  };
}
