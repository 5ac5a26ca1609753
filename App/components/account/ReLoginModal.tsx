import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { onSessionExpired, SESSION_EXPIRED } from '@/http/expiredSession';
import AlertModal, { ImageName } from '@/kit/modal/AlertModal';
import { Navigate, navigationRef, OpenInTurn } from '@/navigation/NavigationService';
import { type OpenForm, openFormIn, restoreForm } from '@/navigation/openForm';
import AuthActions from '@/store/auth';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/records';

/**
 * Tells customers that their session has expired and signs them out. After a new sign-in, the same
 * customer gets back the form that was open, unless they left the sign-in page.
 */
export default function ReLoginModal() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const isSigningOut = useAppSelector(({ auth }) => auth.fetching);
  const [isExpired, setIsExpired] = useState(false);
  useEffect(() => onSessionExpired(() => setIsExpired(true)), []);
  const isDue = isSignedIn && isExpired;
  // A sign-out resets this for the next session.
  if (isExpired !== isDue) setIsExpired(isDue);

  /** Set from the sign-out until the customer signs in again or leaves the sign-in page. */
  const interruptedVisit = useRef<{ form: OpenForm | null } | null>(null);
  useEffect(() => {
    if (!interruptedVisit.current) return;
    if (isSignedIn) {
      const { form } = interruptedVisit.current;
      interruptedVisit.current = null;
      const pages = form && restoreForm(form, store);
      if (pages) OpenInTurn(pages.routes);
      return;
    }
    Navigate('IndexProfile');
    // An earlier sign-in page may still be open further down.
    const signInKey = navigationRef.getCurrentRoute()?.key;
    return navigationRef.addListener('state', ({ data }) => {
      if (!data.state?.routes.some(({ key }) => key === signInKey)) interruptedVisit.current = null;
    });
  }, [isSignedIn, store]);

  const signOut = () => {
    // On a slow phone, the second tap of a double tap may arrive after the sign-out.
    if (!store.getState().auth.user) return;
    interruptedVisit.current = { form: openFormIn(store.getState()) };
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
