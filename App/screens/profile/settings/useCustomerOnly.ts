import { useEffect } from 'react';
import { useInFront } from '@/kit/page/useInFront';
import { Navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';

/** Takes a guest to the sign-in when the page comes to the front. */
export function useCustomerOnly() {
  const isInFront = useInFront();
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const isOutside = isInFront && !isSignedIn;
  useEffect(() => {
    if (isOutside) Navigate('Homepage', { screen: 'Profile' });
  }, [isOutside]);
}
