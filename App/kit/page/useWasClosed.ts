import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';

/** The route keys of closed pages. */
const closedPages = new Set<string>();

/** True on a page that the shopper had left, after a browser's forward button has led back to it. */
export function useWasClosed() {
  const key = useContext(NavigationRouteContext)?.key;
  const [wasClosed] = useState(() => Boolean(key && closedPages.has(key)));
  useEffect(
    () => () => {
      if (key) closedPages.add(key);
    },
    [key],
  );
  return wasClosed;
}
