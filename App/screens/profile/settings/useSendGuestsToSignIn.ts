import { useEffect } from 'react';
import { useInFront } from '@/kit/page/useInFront';
import { Navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';

/** Takes guests to the Profile tab to sign in; a page with a `CustomerOnly` asks them itself. */
export function useSendGuestsToSignIn() {
  const isInFront = useInFront();
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const mustSignIn = isInFront && !isSignedIn;
  useEffect(() => {
    if (mustSignIn) Navigate('Homepage', { screen: 'Profile' });
  }, [mustSignIn]);
}
