import { StyleSheet } from 'react-native';
import ProfileOnly from '@/components/account/ProfileOnly';
import HeaderComponent from '@/components/header/HeaderComponent';
import Page from '@/components/kit/page/Page';
import type { ScreenProps } from '@/navigation/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import LoginMemberActions from '@/store/loginMember';
import { PrimaryText, space } from '@/theme';
import CardForm from './CardForm';

/** Confirms the card of a new member of the sister brand with the passkey that came by SMS. */
export default function PasskeyVerification({ navigation }: ScreenProps<'PasskeyVerification'>) {
  const dispatch = useAppDispatch();
  const card = useAppSelector(({ register }) => register.orvSuccess?.groups.ZBT);

  const signIn = (end: (failure: string | null) => void) => {
    dispatch(
      LoginMemberActions.loginMemberRequest('requestToMemberUpgrade', (failure) => {
        end(failure);
        if (failure === null && navigation.isFocused())
          navigation.navigate('MemberUpgrade', { newMember: true });
      }),
    );
  };
  return (
    <Page
      scroll
      header={<HeaderComponent back navigation={navigation} pageName="Verifikasi Passkey" />}
      style={styles.form}
    >
      <ProfileOnly reason="Masuk untuk menghubungkan kartu member Anda.">
        {(user) => (
          <CardForm isFixed user={user} company="ZBT" card={card} onConnected={signIn}>
            {() => <PrimaryText>Masukkan Passkey yang telah diberikan melalui SMS</PrimaryText>}
          </CardForm>
        )}
      </ProfileOnly>
    </Page>
  );
}

const styles = StyleSheet.create({ form: { gap: space.lg, padding: space.lg } });
