import Button from '@/components/Button';
import type { IconName } from '@/components/icon/paths';
import { moengageLogout } from '@/library/analytics';
import { Navigate } from '@/navigation/NavigationService';
import AuthActions from '@/store/auth';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

const LOGOUT = 'Logout';

interface Props {
  /** "Logout" signs out; any other title runs `pressAction`. */
  title: string;
  iconName: IconName;
  pressAction?: () => void;
}

export default function ProfileMenuButton({ title, iconName, pressAction }: Props) {
  const dispatch = useAppDispatch();
  const isBusy = useAppSelector(({ auth }) => auth.fetching);

  const signOut = () => {
    Navigate('Homepage');
    dispatch(AuthActions.authLogout());
    moengageLogout();
  };

  return (
    <Button
      fullWidth
      kind="outlined"
      title={title}
      icon={iconName}
      busy={isBusy}
      onPress={() => (title === LOGOUT ? signOut() : pressAction?.())}
    />
  );
}
