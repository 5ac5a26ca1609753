import { type ReactNode, useEffect, useState } from 'react';
import { keepOwner, ownerOf } from '@/navigation/pageOwners';
import { useAwaited } from '@/store/awaited';
import { useAppSelector } from '@/store/hooks';
import StoreAsLeft from '@/store/StoreAsLeft';
import { isSameId } from '@/types/readers';
import ScreenFrame from './ScreenFrame';
import SignedOutPage from './SignedOutPage';

interface Props {
  routeKey: string;
  children: ReactNode;
}

/**
 * A page belongs to the customer who is the first to be signed in while it is open. When the sign-in ends,
 * it waits unseen for that customer, and is closed for the next one.
 */
export default function OwnPage({ routeKey, children }: Props) {
  const customer = useAppSelector(({ auth }) => auth.user?.customer_id);
  const awaited = useAwaited();
  const [owner, setOwner] = useState(() => ownerOf(routeKey) ?? customer);
  if (customer && !owner) setOwner(customer);
  useEffect(() => {
    if (customer) keepOwner(routeKey, customer);
  }, [routeKey, customer]);

  const isWaiting = Boolean(owner && awaited && isSameId(awaited.id, owner));
  const [hasWaited, setHasWaited] = useState(false);
  const isOthers = hasWaited && !isWaiting && !isSameId(customer, owner);
  if (hasWaited !== (isWaiting || isOthers)) setHasWaited(isWaiting);

  return (
    <>
      {!isOthers && (
        <StoreAsLeft>
          <ScreenFrame isWaiting={isWaiting}>{children}</ScreenFrame>
        </StoreAsLeft>
      )}
      {isWaiting && <SignedOutPage />}
    </>
  );
}
