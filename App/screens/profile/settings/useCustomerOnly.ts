import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { Navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';

/** Settings are a customer's own: anybody else is led to the sign-in, once the page is in front. */
export function useCustomerOnly() {
  const isFocused = useIsFocused();
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const isOutside = isFocused && !isSignedIn;
  useEffect(() => {
    if (isOutside) Navigate('Homepage', { screen: 'Profile' });
  }, [isOutside]);
}
