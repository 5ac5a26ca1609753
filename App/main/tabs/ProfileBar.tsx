import HeaderBar from '@/components/header/HeaderBar';
import { useAppSelector } from '@/store/hooks';

/** The bar of the profile tab; guests get the sign-in, which has none. */
export default function ProfileBar() {
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user));
  return isSignedIn && <HeaderBar pageName="Profile" />;
}
