import { useEffect, useState } from 'react';
import { routeBetween } from '@/platform/map/directions';
import { RemoteConfig } from '@/platform/remoteConfig';
import type { Position } from '@/types/region';

/** The route between two places, if the app has a key for the directions service. */
export function useDrivingRoute(ends: [from: Position, to: Position] | null) {
  const [key, setKey] = useState('');
  const [route, setRoute] = useState<Position[]>();

  useEffect(() => {
    RemoteConfig('map').then(
      ({ active, item }) => setKey(active ? item : ''),
      () => {},
    );
  }, []);

  // A text, so that the effect below only runs when a place has changed.
  const endsText = key && ends ? JSON.stringify(ends) : '';
  useEffect(() => {
    if (!endsText) return;
    let isCurrent = true;
    const [from, to] = JSON.parse(endsText);
    routeBetween(from, to, key).then((foundRoute) => {
      if (isCurrent) setRoute(foundRoute);
    });
    return () => {
      isCurrent = false;
    };
  }, [endsText, key]);
  return endsText ? route : undefined;
}
