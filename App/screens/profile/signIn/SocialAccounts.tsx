import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { IsEmail } from '@/basics/contact';
import Button from '@/kit/controls/Button';
import TextField from '@/kit/controls/TextField';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import { socialAccounts } from '@/platform/socialAccounts';
import AuthActions from '@/store/auth';
import { useAppDispatch } from '@/store/hooks';
import OtpActions from '@/store/otp';
import { colors, PrimaryText, radii, SecondaryTextBold, space } from '@/theme';
import type { SocialProvider } from '@/types/account';
import { useFields } from '../useFields';

const names: Record<SocialProvider, string> = {
  google: 'Google',
  facebook: 'Facebook',
  apple: 'Apple',
};

interface Props {
  /** The buttons sign up, and the next page asks for a phone number. */
  isNew: boolean;
}

export default function SocialAccounts({ isNew }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const sheet = useRef<EasyModalRef>(null);
  const [provider, setProvider] = useState<SocialProvider>('google');
  const { field, submit } = useFields({ email: '' }, ({ email }) => ({
    email: IsEmail(email) ? undefined : 'Email tidak valid',
  }));
  const verb = isNew ? 'Daftar' : 'Masuk';

  const submitEmail = () =>
    submit(({ email }) => {
      const account = { provider, email, password: socialAccounts.proof };
      sheet.current?.setModal(false);
      if (isNew) {
        dispatch(OtpActions.otpSaveDataGenerate({ action: 'social-login', ...account }));
        navigation.navigate('UpdatePhone', { validateNoPhone: true });
      } else dispatch(AuthActions.authSocialRequest(account));
    });

  if (!socialAccounts.providers.length) return null;
  return (
    <>
      <View style={styles.divider}>
        <View style={styles.line} />
        <PrimaryText style={styles.or}>atau {verb.toLowerCase()} dengan</PrimaryText>
        <View style={styles.line} />
      </View>
      <View style={styles.row}>
        {socialAccounts.providers.map((each) => (
          <Pressable
            key={each}
            role="button"
            aria-label={`${verb} dengan ${names[each]}`}
            onPress={() => {
              setProvider(each);
              sheet.current?.setModal(true);
            }}
            style={({ pressed }) => [styles.provider, pressed && styles.pressed]}
          >
            <SecondaryTextBold style={styles.name}>{names[each]}</SecondaryTextBold>
          </Pressable>
        ))}
      </View>
      <EasyModal ref={sheet} close size={46} title={`${verb} dengan ${names[provider]}`}>
        <View style={styles.sheet}>
          <TextField
            autoFocus
            label={`Email akun ${names[provider]}`}
            inputMode="email"
            autoComplete="email"
            enterKeyHint="go"
            onSubmitEditing={submitEmail}
            {...field('email')}
          />
          <Button fullWidth title="Lanjutkan" onPress={submitEmail} />
        </View>
      </EasyModal>
    </>
  );
}

const styles = StyleSheet.create({
  divider: { flexDirection: 'row', alignItems: 'center', gap: space.md, marginTop: space.sm },
  line: { flex: 1, height: 1, backgroundColor: colors.lightGrey },
  or: { fontSize: 13 },
  row: { flexDirection: 'row', gap: space.sm },
  provider: {
    flex: 1,
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.sm,
  },
  pressed: { backgroundColor: colors.lightBlue },
  name: { fontSize: 13 },
  sheet: { gap: space.lg, padding: space.lg },
});
