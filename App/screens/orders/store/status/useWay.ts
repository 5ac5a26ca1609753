import { useEffect, useState } from 'react';
import { routeBetween } from '@/platform/map/directions';
import { RemoteConfig } from '@/platform/remoteConfig';
import type { Position } from '@/types/region';

/** The way between two places on the streets, where the app has the key to ask for it. */
export function useWay(ends: [from: Position, to: Position] | null) {
  const [key, setKey] = useState('');
  const [way, setWay] = useState<Position[]>();

  useEffect(() => {
    RemoteConfig('map').then(
      ({ active, item }) => setKey(active ? item : ''),
      () => {},
    );
  }, []);

  // As a text, so that it is asked for again only when a place has changed.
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
