import { useEffect, useEffectEvent, useState } from 'react';
import { DEFAULT_POSITION } from '@/basics/distance';
import { position } from '@/platform/position';
import { startPositionWait } from '@/platform/positionWait';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import LocationActions from '@/store/location';
import type { Position } from '@/types/region';

/**
 * The shopper's position: from the phone, else from the network, else the default; null until that
 * is decided. It then stays, so that the lists sorted by it don't move under the shopper's finger.
 */
export function useShopperPosition(): Position | null {
  const dispatch = useAppDispatch();
  const { ipLocation, fetchingIpLocation } = useAppSelector(({ location }) => location);
  const [settledPosition, setSettledPosition] = useState<Position | null>(null);
  const [awaitedSource, setAwaitedSource] = useState<'phone' | 'network' | null>('phone');

  const askNetwork = useEffectEvent(() => {
    if (!ipLocation) dispatch(LocationActions.ipLocationRequest());
  });
  useEffect(() => {
    let hasLeft = false;
    const take = (foundPosition: Position | null) => {
      if (hasLeft) return;
      setSettledPosition((before) => before ?? foundPosition);
      setAwaitedSource((before) => before && 'network');
    };
    const wait = startPositionWait(() => setAwaitedSource(null));
    askNetwork();
    position
      .askPermission()
      .then((granted) => {
        if (!granted || hasLeft) return null;
        wait.restart();
        return position.current();
      })
      .then(take);
    return () => {
      hasLeft = true;
      wait.end();
    };
  }, []);

  const isOver = !awaitedSource || (awaitedSource === 'network' && !fetchingIpLocation);
  if (!settledPosition && isOver) setSettledPosition(ipLocation ?? DEFAULT_POSITION);
  return settledPosition;
}
