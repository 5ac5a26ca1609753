import { useState } from 'react';
import AuthActions from '@/store/auth';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import AlertModal, { ImageName } from '../modal/AlertModal';

export const SESSION_EXPIRED = 'Your session is expired. Please login to access this page.';

/**
 * Tells a customer whose sign-in has expired, on the screen in front, and leads to a new one by
 * signing out. It needs nothing from the screen that holds it.
 */
export default function ReLoginModal() {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const isSigningOut = useAppSelector(({ auth }) => auth.fetching);
  const isExpired = useAppSelector(({ user }) =>
    [user.err, user.errUpdate].includes(SESSION_EXPIRED),
  );
  // The next request clears the text; the sign-in stays expired.
  const [isOpen, setIsOpen] = useState(false);
  const isDue = isSignedIn && (isOpen || isExpired);
  if (isDue !== isOpen) setIsOpen(isDue);

  const signOut = () => {
    if (!isSigningOut) dispatch(AuthActions.authLogout());
  };
  return (
    <AlertModal
      modalVisible={isDue}
      imageName={ImageName.WISHLIST}
      title={SESSION_EXPIRED}
      isLoading={isSigningOut}
      onDismiss={signOut}
      buttons={[{ buttonPrimary: true, text: 'Re-Login Now', onPress: signOut }]}
    />
  );
}
