import { useEffect, useEffectEvent, useState } from 'react';
import { DEFAULT_POSITION } from '@/basics/distance';
import { appState } from '@/platform/appState';
import { position } from '@/platform/position';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import LocationActions from '@/store/location';
import type { Position } from '@/types/region';

/** How long the shopper waits for a position, in milliseconds. */
const WAIT = 8000;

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
    const giveUp = () => setAwaitedSource(null);
    // While a phone's question covers the list, nothing is decided.
    let timer = setTimeout(() => appState.isActive() && giveUp(), WAIT);
    askNetwork();
    position
      .askPermission()
      .then((granted) => {
        if (!granted || hasLeft) return null;
        clearTimeout(timer);
        timer = setTimeout(giveUp, WAIT);
        return position.current();
      })
      .then(take);
    return () => {
      hasLeft = true;
      clearTimeout(timer);
    };
  }, []);

  const isOver = !awaitedSource || (awaitedSource === 'network' && !fetchingIpLocation);
  if (!settledPosition && isOver) setSettledPosition(ipLocation ?? DEFAULT_POSITION);
  return settledPosition;
}
