import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import ProfileOnly from '@/components/account/ProfileOnly';
import HeaderComponent from '@/components/header/HeaderComponent';
import Button from '@/components/kit/controls/Button';
import Page from '@/components/kit/page/Page';
import type { SnackbarRef } from '@/components/kit/page/Snackbar';
import { memberCards } from '@/components/membership/memberCards';
import type { ScreenProps } from '@/navigation/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import MembershipActions from '@/store/membership';
import UserActions from '@/store/user';
import { space } from '@/theme';
import CardForm from './CardForm';

/** The sister brand gives it out until the membership is paid for. */
const isTemporary = (card: string) => card.startsWith('TOM') && card.length === 10;

/** Connects the card of one company, or puts another in its place. */
export default function MembershipPage({ navigation, route }: ScreenProps<'MembershipPage'>) {
  const dispatch = useAppDispatch();
  const messages = useRef<SnackbarRef>(null);
  const company = route.params?.route ?? 'NWK';
  const isRegistered = useAppSelector(({ register }) => Boolean(register.orvSuccess?.groups?.ZBT));

  // Which card waits for the account is asked again: it may be the one connected here.
  useEffect(
    () => () => {
      dispatch(MembershipActions.membershipReset());
    },
    [dispatch],
  );

  const link = (
    title: string,
    screen: 'MemberUpgrade' | 'MemberRegistration' | 'PasskeyVerification',
  ) => (
    <Button
      small
      kind="text"
      title={title}
      onPress={() => navigation.navigate(screen, { route: company })}
      textStyle={styles.link}
    />
  );
  return (
    <Page
      scroll
      snackbar={messages}
      header={
        <HeaderComponent back navigation={navigation} pageName={memberCards[company].title} />
      }
      style={styles.form}
    >
      <ProfileOnly reason="Masuk untuk menghubungkan kartu member Anda.">
        {(user) => (
          <CardForm
            key={`${company} ${user.group?.[company]}`}
            user={user}
            company={company}
            card={user.group?.[company]}
            onConnected={(end) => {
              end(null);
              dispatch(UserActions.userRequest());
              messages.current?.call('Kartu member berhasil disimpan', 'success');
            }}
          >
            {(card) =>
              company === 'ZBT' && (
                <>
                  {isTemporary(card)
                    ? link('Tingkatkan status membership', 'MemberUpgrade')
                    : link('Belum punya member ORV? Daftar di sini', 'MemberRegistration')}
                  {isRegistered && link('Sudah menerima passkey?', 'PasskeyVerification')}
                </>
              )
            }
          </CardForm>
        )}
      </ProfileOnly>
    </Page>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.lg, padding: space.lg },
  link: { textDecorationLine: 'underline' },
});
