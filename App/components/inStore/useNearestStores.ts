import { useEffect, useEffectEvent, useState } from 'react';
import { position } from '@/platform/position';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import LocationActions from '@/store/location';
import StoreLocationActions from '@/store/storeLocation';
import type { Position } from '@/types/region';

/** Those of the brand's furniture stores that are worth the way. */
const AROUND = { store: 'NWK', radius: 20, limit: 20 };

/**
 * The stores around the shopper. The phone is asked for its position for as long as the list is
 * open, the back end once; without a position all stores take the place of the nearest.
 */
export function useNearestStores() {
  const dispatch = useAppDispatch();
  const { longLatLocation, errLongLatLocation } = useAppSelector(({ location }) => location);
  const all = useAppSelector(({ storeLocation }) => storeLocation);
  const [nearest, setNearest] = useState(longLatLocation);
  const [shopper, setShopper] = useState<Position | null>();

  // A new request empties the record; what is shown stays until its answer.
  if (longLatLocation && longLatLocation !== nearest) setNearest(longLatLocation);

  const askAround = ({ longitude, latitude }: Position) =>
    dispatch(LocationActions.longLatLocationRequest({ longitude, latitude, ...AROUND }));
  const follow = useEffectEvent((found: Position) => {
    if (!shopper) askAround(found);
    setShopper(found);
  });
  const load = () => {
    dispatch(StoreLocationActions.storeLocationRequest());
    if (shopper) askAround(shopper);
  };

  const begin = useEffectEvent(load);
  useEffect(() => {
    let hasLeft = false;
    let stop = () => {};
    begin();
    position.askPermission().then((granted) => {
      if (hasLeft) return;
      if (granted) stop = position.watch((found) => follow(found));
      else setShopper(null);
    });
    return () => {
      hasLeft = true;
      stop();
    };
  }, []);

  const isLost = shopper === null || Boolean(errLongLatLocation);
  return {
    shopper,
    all: all.data,
    /** Null as long as they are on their way. */
    stores: nearest ?? (isLost ? all.data : null),
    error: isLost ? all.err : null,
    load,
  };
}
