import { StyleSheet } from 'react-native';
import ProfileOnly from '@/components/account/ProfileOnly';
import HeaderComponent from '@/components/header/HeaderComponent';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import LoginMemberActions from '@/store/loginMember';
import { PrimaryText, space } from '@/theme';
import { afterRegistration } from './afterRegistration';
import CardForm from './CardForm';

/** Confirms the card of a new member with the passkey that came by SMS. */
export default function PasskeyVerification({
  navigation,
  route,
}: ScreenProps<'PasskeyVerification'>) {
  const dispatch = useAppDispatch();
  const messages = useMessages();
  const company = route.params?.route ?? 'ZBT';
  const card = useAppSelector(({ register }) => register.orvSuccess?.groups?.[company]);

  const handleConnected = (end: (failure: string | null) => void) => {
    if (company === 'FMQ') {
      end(null);
      messages.tell('Kartu member berhasil disimpan', 'success');
      return;
    }
    dispatch(
      LoginMemberActions.loginMemberRequest('requestToMemberUpgrade', (failure) => {
        end(failure);
        if (failure !== null) return;
        const upgradeParams = afterRegistration(company);
        messages.tellIfGone(upgradeParams.newMember);
        messages.whenHere(() => navigation.navigate('MemberUpgrade', upgradeParams));
      }),
    );
  };
  return (
    <Page
      scroll
      snackbar={messages.snackbar}
      header={<HeaderComponent back navigation={navigation} />}
      style={styles.form}
    >
      <ProfileOnly reason="Masuk untuk menghubungkan kartu member Anda.">
        {() => (
          <CardForm
            key={company}
            isFixed={company === 'ZBT'}
            company={company}
            card={card}
            messages={messages}
            onConnected={handleConnected}
          >
            {() =>
              company === 'ZBT' && (
                <PrimaryText>Masukkan Passkey yang telah diberikan melalui SMS</PrimaryText>
              )
            }
          </CardForm>
        )}
      </ProfileOnly>
    </Page>
  );
}

const styles = StyleSheet.create({ form: { gap: space.lg, padding: space.lg } });
