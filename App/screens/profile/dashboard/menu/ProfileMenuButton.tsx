import { StyleSheet } from 'react-native';
import { ButtonContainer, ButtonGreyOutline, ButtonGreyText } from '@/components/styled';
import Icon from '@/kit/icon/Icon';
import type { IconName } from '@/kit/icon/paths';
import Loading from '@/kit/loading/Loading';
import type { AppNavigationObject } from '@/navigation/params';
import AuthActions from '@/store/auth';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { colors, space } from '@/theme';

const LOGOUT = 'Logout';

interface Props {
  /** "Logout" signs out; any other title runs `pressAction`. */
  title: string;
  iconName: IconName;
  pressAction?: () => void;
  navigation: AppNavigationObject;
}

export default function ProfileMenuButton({ title, iconName, pressAction, navigation }: Props) {
  const dispatch = useAppDispatch();
  const isBusy = useAppSelector(({ auth }) => auth.fetching);

  const doLogout = () => {
    navigation.navigate('Homepage');
    dispatch(AuthActions.authLogout());
  };

  const onPressFeedback = () => (title === LOGOUT ? doLogout() : pressAction?.());

  return (
    <ButtonContainer>
      <ButtonGreyOutline
        aria-label={title}
        aria-busy={isBusy}
        disabled={isBusy}
        onPress={onPressFeedback}
        style={styles.button}
      >
        {isBusy ? (
          <Loading size="small" color={colors.primary} />
        ) : (
          <>
            <Icon name={iconName} size={20} color="#555761" />
            <ButtonGreyText>{title}</ButtonGreyText>
          </>
        )}
      </ButtonGreyOutline>
    </ButtonContainer>
  );
}

const styles = StyleSheet.create({ button: { flex: 1, flexDirection: 'row', gap: space.sm } });
