import { StyleSheet } from 'react-native';
import { ButtonContainer, ButtonGreyOutline, ButtonGreyText } from '@/components/styled';
import Icon from '@/kit/icon/Icon';
import Loading from '@/kit/loading/Loading';
import type { AppNavigationObject } from '@/navigation/params';
import AuthActions from '@/store/auth';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { colors, space } from '@/theme';

/** Signs out. */
export default function ProfileMenuButton({ navigation }: { navigation: AppNavigationObject }) {
  const dispatch = useAppDispatch();
  const isBusy = useAppSelector(({ auth }) => auth.fetching);

  const doLogout = () => {
    navigation.navigate('Homepage');
    dispatch(AuthActions.authLogout());
  };

  return (
    <ButtonContainer>
      <ButtonGreyOutline
        aria-label="Logout"
        aria-busy={isBusy}
        disabled={isBusy}
        onPress={doLogout}
        style={styles.button}
      >
        {isBusy ? (
          <Loading size="small" color={colors.primary} />
        ) : (
          <>
            <Icon name="exit-to-app" size={20} color="#555761" />
            <ButtonGreyText>Logout</ButtonGreyText>
          </>
        )}
      </ButtonGreyOutline>
    </ButtonContainer>
  );
}

const styles = StyleSheet.create({ button: { flex: 1, flexDirection: 'row', gap: space.sm } });
