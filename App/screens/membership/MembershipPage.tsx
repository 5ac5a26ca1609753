import { StyleSheet } from 'react-native';
import ProfileOnly from '@/components/account/ProfileOnly';
import HeaderComponent from '@/components/header/HeaderComponent';
import Button from '@/kit/controls/Button';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import { isTemporary } from '@/shop/memberships';
import { useAppSelector } from '@/store/hooks';
import { space } from '@/theme';
import CardForm from './CardForm';

/** Connects the customer's card of one company, or replaces it by another. */
export default function MembershipPage({ navigation, route }: ScreenProps<'MembershipPage'>) {
  const messages = useMessages();
  const company = route.params?.route ?? 'NWK';
  const isRegistered = useAppSelector(({ register }) => Boolean(register.orvSuccess?.groups?.ZBT));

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
      snackbar={messages.snackbar}
      header={<HeaderComponent back navigation={navigation} />}
      style={styles.form}
    >
      <ProfileOnly reason="Masuk untuk menghubungkan kartu member Anda.">
        {(user) => (
          <CardForm
            key={company}
            company={company}
            card={user.group?.[company]}
            messages={messages}
            onConnected={(end) => {
              end(null);
              messages.tell('Kartu member berhasil disimpan', 'success');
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
