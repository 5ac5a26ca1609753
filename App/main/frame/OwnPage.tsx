import { type ReactNode, useEffect } from 'react';
import { keepOwner } from '@/navigation/pageOwners';
import { useAppSelector } from '@/store/hooks';

interface Props {
  routeKey: string;
  children: ReactNode;
}

/** Remembers which customer has opened the page, so that it can be closed for the next one. */
export default function OwnPage({ routeKey, children }: Props) {
  const customer = useAppSelector(({ auth }) => auth.user?.customer_id);
  useEffect(() => {
    if (customer) keepOwner(routeKey, customer);
  }, [routeKey, customer]);
  return children;
}
