import { useNavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';

/** So many pages below the one in front, a page is far away. */
const FAR = 5;

interface Props {
  routeKey: string;
  children: ReactNode;
}

/**
 * Shoppers go from product to product, and each of their pages takes 3 MB. One that is far away is closed, and
 * opens anew before the way back leads to it.
 */
export default function IfNear({ routeKey, children }: Props) {
  // The page in front has left the routes already while it slides away.
  const isFar = useNavigationState(({ routes }) =>
    routes.slice(0, -FAR).some(({ key }) => key === routeKey),
  );
  return !isFar && children;
}
