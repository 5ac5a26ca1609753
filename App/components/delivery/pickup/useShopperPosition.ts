import { useEffect, useEffectEvent, useState } from 'react';
import { DEFAULT_POSITION } from '@/library/distance';
import { position } from '@/platform/position';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import LocationActions from '@/store/location';
import type { Position } from '@/types/region';

/** Where the shopper is: as the phone tells it, else as the network does. */
export function useShopperPosition(): Position {
  const dispatch = useAppDispatch();
  const ofNetwork = useAppSelector(({ location }) => location.ipLocation);
  const [ofPhone, setOfPhone] = useState<Position>();

  const askNetwork = useEffectEvent(() => {
    if (!ofNetwork) dispatch(LocationActions.ipLocationRequest());
  });
  useEffect(() => {
    let hasLeft = false;
    let stop = () => {};
    askNetwork();
    position.askPermission().then((granted) => {
      if (granted && !hasLeft) stop = position.watch(setOfPhone);
    });
    return () => {
      hasLeft = true;
      stop();
    };
  }, []);

  return ofPhone ?? ofNetwork ?? DEFAULT_POSITION;
}
