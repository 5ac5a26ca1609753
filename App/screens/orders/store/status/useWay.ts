import { useEffect, useState } from 'react';
import { routeBetween } from '@/platform/map/directions';
import { RemoteConfig } from '@/platform/remoteConfig';
import type { Position } from '@/types/region';

/** The route between two places, if the app has a key for the directions service. */
export function useWay(ends: [from: Position, to: Position] | null) {
  const [key, setKey] = useState('');
  const [way, setWay] = useState<Position[]>();

  useEffect(() => {
    RemoteConfig('map').then(
      ({ active, item }) => setKey(active ? item : ''),
      () => {},
    );
  }, []);

  // A text, so that the effect below only runs when a place has changed.
  const asked = key && ends ? JSON.stringify(ends) : '';
  useEffect(() => {
    if (!asked) return;
    let isCurrent = true;
    const [from, to] = JSON.parse(asked);
    routeBetween(from, to, key).then((found) => {
      if (isCurrent) setWay(found);
    });
    return () => {
      isCurrent = false;
    };
  }, [asked, key]);
  return asked ? way : undefined;
}
