import type { InitialState } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { onSessionExpired, SESSION_EXPIRED } from '@/http/session';
import AlertModal, { ImageName } from '@/kit/modal/AlertModal';
import { Navigate, navigationRef } from '@/navigation/NavigationService';
import { formIn, type OpenForm, pagesOf } from '@/navigation/openForm';
import AuthActions from '@/store/auth';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/records';

/** These end with the sign-in. */
const ended = ['IndexProfile', 'UpdatePhone', 'ValidateOption', 'ValidateOtp'];

/**
 * The form opens below what is open now: a guest may have gone on to the cart, and signed in to pay. Pages below
 * the form that are still open stay as they are.
 */
function reopen({ routes }: InitialState) {
  const open = navigationRef.getRootState()?.routes ?? [];
  const form = routes.map(
    (page) => ('key' in page && open.find(({ key }) => key === page.key)) || page,
  );
  const newer = open.filter((page) => !ended.includes(page.name) && !form.includes(page));
  navigationRef.reset({ routes: [...form, ...newer] });
}

/**
 * Tells a customer whose sign-in has expired, over whatever is open, and leads to a new one by signing out.
 * From there the same customer comes back to the form that was open.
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

  const goesOn = useRef(false);
  const left = useRef<OpenForm | null>(null);
  useEffect(() => {
    if (isSignedIn) {
      const pages = left.current && pagesOf(left.current, store);
      left.current = null;
      if (pages) reopen(pages);
    } else if (goesOn.current) {
      goesOn.current = false;
      Navigate('IndexProfile');
    }
  }, [isSignedIn, store]);

  const signOut = () => {
    goesOn.current = true;
    left.current = formIn(store.getState());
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
