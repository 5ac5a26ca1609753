import { type ReactNode, useEffect } from 'react';
import { useAppSelector } from '@/store/hooks';
import { keepOwner } from './pageOwners';

interface Props {
  routeKey: string;
  children: ReactNode;
}

/** Notes whose page it is: the next customer must not find what this one has filled in. */
export default function OwnPage({ routeKey, children }: Props) {
  const customer = useAppSelector(({ auth }) => auth.user?.customer_id);
  useEffect(() => {
    if (customer) keepOwner(routeKey, customer);
  }, [routeKey, customer]);
  return children;
}
