import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { onSessionExpired, SESSION_EXPIRED } from '@/http/session';
import AlertModal, { ImageName } from '@/kit/modal/AlertModal';
import { Navigate, navigationRef, OpenInTurn } from '@/navigation/NavigationService';
import { formIn, type OpenForm, pagesOf } from '@/navigation/openForm';
import AuthActions from '@/store/auth';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/records';

/**
 * Tells a customer whose sign-in has expired, over whatever is open, and leads to a new one by signing out.
 * From there the same customer comes back to the form that was open. Who leaves the sign-in gives it up.
 */
export default function ReLoginModal() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const isSigningOut = useAppSelector(({ auth }) => auth.fetching);
  const [isExpired, setIsExpired] = useState(false);
  useEffect(() => onSessionExpired(() => setIsExpired(true)), []);
  const isDue = isSignedIn && isExpired;
  // The next sign-in begins anew.
  if (isExpired !== isDue) setIsExpired(isDue);

  /** From the sign-out to the end of the new sign-in. */
  const left = useRef<{ form: OpenForm | null } | null>(null);
  useEffect(() => {
    if (!left.current) return;
    if (isSignedIn) {
      const { form } = left.current;
      left.current = null;
      const pages = form && pagesOf(form, store);
      if (pages) OpenInTurn(pages.routes);
      return;
    }
    Navigate('IndexProfile');
    return navigationRef.addListener('state', ({ data }) => {
      if (!data.state?.routes.some(({ name }) => name === 'IndexProfile')) left.current = null;
    });
  }, [isSignedIn, store]);

  const signOut = () => {
    // A slow phone tells of the second half of a double tap when the customer has left already.
    if (!store.getState().auth.user) return;
    left.current = { form: formIn(store.getState()) };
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
