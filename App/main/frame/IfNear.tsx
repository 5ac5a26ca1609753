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
  const isNear = useNavigationState(
    ({ routes }) => routes.length - 1 - routes.findIndex(({ key }) => key === routeKey) < FAR,
  );
  return isNear && children;
}
