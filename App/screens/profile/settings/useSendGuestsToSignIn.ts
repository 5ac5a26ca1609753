import { useEffect } from 'react';
import { useInFront } from '@/kit/page/useInFront';
import { Navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';

/** Takes a guest to the Profile tab when the page comes to the front; a `CustomerOnly` asks in its place. */
export function useSendGuestsToSignIn() {
  const isInFront = useInFront();
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const isOutside = isInFront && !isSignedIn;
  useEffect(() => {
    if (isOutside) Navigate('Homepage', { screen: 'Profile' });
  }, [isOutside]);
}
