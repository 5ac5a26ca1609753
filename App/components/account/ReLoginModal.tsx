import { useEffect, useRef, useState } from 'react';
import { onSessionExpired, SESSION_EXPIRED } from '@/http/session';
import AlertModal, { ImageName } from '@/kit/modal/AlertModal';
import { Navigate } from '@/navigation/NavigationService';
import AuthActions from '@/store/auth';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/**
 * Tells a customer whose sign-in has expired, over whatever is open, and leads to a new one by signing out.
 * That lies over the page or tab in front, which waits below it as it was.
 */
export default function ReLoginModal() {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const isSigningOut = useAppSelector(({ auth }) => auth.fetching);
  const [isExpired, setIsExpired] = useState(false);
  useEffect(() => onSessionExpired(() => setIsExpired(true)), []);
  const isDue = isSignedIn && isExpired;
  // The next sign-in begins anew.
  if (isExpired !== isDue) setIsExpired(isDue);

  const goesOn = useRef(false);
  useEffect(() => {
    if (isSignedIn || !goesOn.current) return;
    goesOn.current = false;
    Navigate('IndexProfile');
  }, [isSignedIn]);

  const signOut = () => {
    goesOn.current = true;
    if (!isSigningOut) dispatch(AuthActions.authLogout());
  };
  return (
    <AlertModal
      modalVisible={isDue}
      imageName={ImageName.PROFILE}
      title={SESSION_EXPIRED}
      isLoading={isSigningOut}
      onDismiss={signOut}
      buttons={[{ buttonPrimary: true, text: 'Re-Login Now', onPress: signOut }]}
    />
  );
}
