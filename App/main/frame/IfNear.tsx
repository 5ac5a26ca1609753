import { useNavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';

/** A product page stays mounted while it is one of this many pages on top. */
const MOUNTED = 5;

interface Props {
  routeKey: string;
  children: ReactNode;
}

/**
 * Shoppers go from product to product, and each of these pages takes 3 MB. One that lies far below
 * the page in front is unmounted, and mounted again before the shopper comes back to it.
 */
export default function IfNear({ routeKey, children }: Props) {
  // A page that closes has left `routes` already while it still slides away.
  const isFar = useNavigationState(({ routes }) =>
    routes.slice(0, -MOUNTED).some(({ key }) => key === routeKey),
  );
  return !isFar && children;
}
