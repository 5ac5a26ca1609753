import { useEffect, useEffectEvent } from 'react';
import Loading from '@/kit/loading/Loading';
import { useInFront } from '@/kit/page/useInFront';
import { showToast } from '@/kit/toast/toasts';
import { NavigateTo } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import UserActions from '@/store/user';
import { afterSignIn } from './afterSignIn';
import ProfileDashboard from './dashboard/ProfileDashboard';
import SignInPage from './signIn/SignInPage';

type Props = ScreenProps<'Profile'> | ScreenProps<'IndexProfile'>;

/** For a sign-in on top of another page, if its own parameters give no reason. */
const backToPage = { reason: 'Masuk untuk melanjutkan.', to: 'back', wish: undefined } as const;

/**
 * The last tab: the sign-in for guests, the profile for customers. The sign-in also opens on top of
 * a page that needs it.
 */
export default function ProfileTabScreen({ navigation, route }: Props) {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  const isInFront = useInFront();
  const isTab = route.name === 'Profile';
  const wayBack = afterSignIn(route.params) ?? (isTab ? null : backToPage);

  const leaveSignIn = useEffectEvent(() => {
    if (!wayBack) return;
    if (wayBack.wish) {
      const wish = { method: 'add', sku: wayBack.wish } as const;
      // The product's heart shows that it worked.
      dispatch(
        UserActions.userToggleWishlistRequest(
          wish,
          (failure) => failure && showToast(failure, 'Wishlist'),
        ),
      );
    }
    if (!isTab) {
      navigation.goBack();
      return;
    }
    navigation.setParams({
      fromPDP: undefined,
      from: undefined,
      itemData: undefined,
      justLogin: undefined,
    });
    if (wayBack.to !== 'back') {
      NavigateTo(wayBack.to);
      return;
    }
    // The tabs have their own way back, which leads to the first tab.
    const stack = navigation.getParent();
    if (stack?.canGoBack()) stack.goBack();
  });

  const isDue = isSignedIn && isInFront && wayBack !== null;
  useEffect(() => {
    if (isDue) leaveSignIn();
  }, [isDue]);

  return (
    <>
      {!isSignedIn && <SignInPage reason={wayBack?.reason} isTab={isTab} />}
      {isSignedIn && wayBack && <Loading />}
      {isSignedIn && !wayBack && <ProfileDashboard navigation={navigation} params={route.params} />}
    </>
  );
}
