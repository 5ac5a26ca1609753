import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import HeaderComponent from '@/components/header/HeaderComponent';
import FloatingHelpButton from '@/components/help/FloatingHelpButton';
import Button from '@/kit/controls/Button';
import DoubleTapGuard from '@/kit/motion/DoubleTapGuard';
import Page from '@/kit/page/Page';
import { usePersistedState } from '@/kit/page/persistedState';
import { useInFront } from '@/kit/page/useInFront';
import { useMessages } from '@/kit/page/useMessages';
import { backKey } from '@/platform/backKey';
import StatusBarTexts from '@/platform/StatusBarTexts';
import AuthActions from '@/store/auth';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OtpActions from '@/store/otp';
import RegisterActions from '@/store/register';
import { PrimaryText, radii, SecondaryTextBold, space } from '@/theme';
import ForgottenPasswordForm from './ForgottenPasswordForm';
import SignInForm from './SignInForm';
import SignUpForm from './SignUpForm';
import SocialAccounts from './SocialAccounts';

const titles = {
  signIn: 'Selamat datang!',
  signUp: 'Buat akun baru',
  forgotten: 'Lupa kata sandi',
};

interface Props {
  reason?: string;
  /** False when the sign-in was opened on top of a page that needs it, and leads back there. */
  isTab: boolean;
}

/** The ways to sign in and to sign up. The profile tab shows them to guests. */
export default function SignInPage({
  reason = 'Masuk untuk melihat poin dan pesanan Anda.',
  isTab,
}: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  // On a short screen, the picture would push the form out of sight.
  const isTall = useWindowDimensions().height > 640;
  const isInFront = useInFront();
  const { snackbar, tell, tellIfGone } = useMessages();
  // The shopper reads the code in another app, and the phone may end this one meanwhile.
  const [form, setForm] = usePersistedState<keyof typeof titles>('form', () => 'signIn');
  const [contact, setContact] = usePersistedState('contact', () => '');

  /** Each form begins without the errors of the one before. */
  const show = (nextForm: keyof typeof titles) => {
    dispatch(AuthActions.initForgotPass());
    dispatch(AuthActions.authInit());
    dispatch(RegisterActions.registerReset());
    setForm(nextForm);
  };

  const hasFailed = useAppSelector(({ auth }) => Boolean(auth.err));
  const resetFlow = useEffectEvent(() => {
    // Deletes the password of an unfinished flow, and old errors.
    dispatch(OtpActions.otpInit());
    if (hasFailed) dispatch(AuthActions.authResetStatus());
  });
  useEffect(() => {
    if (isInFront) resetFlow();
  }, [isInFront]);

  /** True after a sign-up, until the shopper signs in to the new account. */
  const hasAccount = useAppSelector(({ auth, register }) => register.success && !auth.user);
  const showSignIn = useEffectEvent(() => show('signIn'));
  useEffect(() => {
    if (isInFront && hasAccount) showSignIn();
  }, [isInFront, hasAccount]);

  const isFirst = form === 'signIn';
  const goBack = useEffectEvent(() => {
    show('signIn');
    return true;
  });
  useEffect(() => {
    if (isInFront && !isFirst) return backKey.onPress(() => goBack());
  }, [isInFront, isFirst]);
  useEffect(() => {
    if (isTab || isFirst) return;
    // An iPhone's swipe would leave the whole page, and not only this form.
    navigation.setOptions({ gestureEnabled: false });
    return () => navigation.setOptions({ gestureEnabled: undefined });
  }, [navigation, isTab, isFirst]);

  return (
    <DoubleTapGuard step={form}>
      {isInFront && isFirst && isTab && <StatusBarTexts color="dark" />}
      <Page
        scroll
        part={form}
        aboveTabBar={isTab}
        snackbar={snackbar}
        hasHelpButton
        header={
          isFirst ? (
            !isTab && <HeaderComponent back />
          ) : (
            <HeaderComponent back leftAction={() => show('signIn')} pageName={titles[form]} />
          )
        }
      >
        {isFirst && (
          <View style={[isTall && styles.head, isTab && { paddingTop: top }]}>
            {isTall && (
              <Image
                source={require('@/assets/images/domvela/welcome.webp')}
                style={styles.picture}
              />
            )}
          </View>
        )}
        <View style={[styles.sheet, !isTall && styles.low]}>
          {isFirst && (
            <View>
              <SecondaryTextBold role="heading" style={styles.title}>
                {titles.signIn}
              </SecondaryTextBold>
              <PrimaryText style={styles.reason}>{reason}</PrimaryText>
            </View>
          )}
          {form === 'signIn' && (
            <SignInForm
              contact={contact}
              onForgotten={(typedContact) => {
                setContact(typedContact);
                show('forgotten');
              }}
            />
          )}
          {form === 'signUp' && <SignUpForm onFilled={setContact} />}
          {form === 'forgotten' && (
            <ForgottenPasswordForm
              contact={contact}
              onEnd={(failure, changedContact) => {
                if (failure) return tellIfGone(failure);
                setContact(changedContact);
                setForm((open) => (open === 'forgotten' ? 'signIn' : open));
                tell('Kata sandi sudah diganti. Silakan masuk.', 'success');
              }}
            />
          )}
          {form !== 'forgotten' && (
            <>
              <SocialAccounts isNew={form === 'signUp'} />
              <View style={styles.other}>
                <PrimaryText style={styles.question}>
                  {isFirst ? 'Belum punya akun?' : 'Sudah punya akun?'}
                </PrimaryText>
                <Button
                  kind="text"
                  small
                  title={isFirst ? 'Daftar sekarang' : 'Masuk di sini'}
                  onPress={() => show(isFirst ? 'signUp' : 'signIn')}
                  textStyle={styles.question}
                />
              </View>
            </>
          )}
        </View>
      </Page>
      <FloatingHelpButton
        isLoginPage
        aboveTabBar={isTab}
        showSnackbar={(message) => snackbar.current?.call(message)}
      />
    </DoubleTapGuard>
  );
}

const styles = StyleSheet.create({
  head: { marginBottom: -radii.lg, backgroundColor: '#E8EFF7' },
  picture: { width: '100%', height: 'auto', aspectRatio: 780 / 380 },
  sheet: {
    gap: space.md,
    padding: space.lg,
    paddingTop: space.xl,
    borderTopLeftRadius: radii.lg,
    borderTopRightRadius: radii.lg,
    backgroundColor: 'white',
  },
  low: { paddingTop: space.md },
  title: { fontSize: 24 },
  reason: { marginVertical: space.xs, fontSize: 14, lineHeight: 20 },
  other: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
  },
  question: { fontSize: 13 },
});
