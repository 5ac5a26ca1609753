import { type ReactNode, useEffect } from 'react';
import { keepOwner } from '@/navigation/rootRouter';
import { useAppSelector } from '@/store/hooks';
import ScreenFrame from './ScreenFrame';

interface Props {
  routeKey: string;
  children: ReactNode;
}

/** A page that closes after its customer has signed out. */
export default function OwnPage({ routeKey, children }: Props) {
  const customer = useAppSelector(({ auth }) => auth.user?.customer_id);
  useEffect(() => {
    if (customer) keepOwner(routeKey, customer);
  }, [routeKey, customer]);
  return <ScreenFrame>{children}</ScreenFrame>;
}
