import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import type { Action } from 'redux';
import OtpInputForm from '@/components/account/otp/OtpInputForm';
import PhonePicture from '@/components/account/PhonePicture';
import HeaderComponent from '@/components/header/HeaderComponent';
import { leave } from '@/components/header/leave';
import FloatingHelpButton from '@/components/help/FloatingHelpButton';
import AlertModal, { type AlertButton } from '@/kit/modal/AlertModal';
import EmptyView from '@/kit/page/EmptyView';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import { showToast } from '@/kit/toast/toasts';
import { Replace } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OtpActions from '@/store/otp';
import { contactIn, signInAfterCode } from '@/store/otpFlows';
import type { RootState } from '@/store/records';
import type { Callback } from '@/store/storeRecord';
import { dimensions, dropBreaksIfScaled, PrimaryTextBold, SecondaryTextBold, space } from '@/theme';
import { flowAtOpening } from './outcomes';
import SignInAfterCode from './SignInAfterCode';

/** The screens on the way to a code. They close once the code has signed the shopper in. */
const steps = ['UpdatePhone', 'ValidateOption', 'ValidateOtp'];

const forms = ['EditProfile', 'EditEmailPhonePage', 'UpdatePassword'];

/**
 * Takes the code of the flow that was running when the page opened, says what it has done and offers
 * the next page. Flows that other pages begin meanwhile change nothing here.
 */
export default function ValidateOtp({ navigation, route }: ScreenProps<'ValidateOtp'>) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const [opening] = useState(() => flowAtOpening(store.getState()));
  const { flow, purpose, outcome } = opening;
  // The flow is over if a browser's forward button, or a phone that had ended the app, has reopened
  // this page. Without a purpose and a contact, the code would pay at a store's till.
  const isLost =
    purpose !== (route.params?.purpose ?? purpose) || !(purpose || contactIn(flow.dataTemp));
  // The next code may be sent to another contact.
  const newSentTo = useAppSelector(({ otp }) => otp.dataChoices === flow.dataChoices && otp.sentTo);
  const sentTo = newSentTo || flow.sentTo;
  const { snackbar, tellIfGone } = useMessages(outcome.about);
  /** Set after the right code; `signIn` is the sign-in that the code was for. */
  const [acceptance, setAcceptance] = useState<{ signIn: Action | null }>();
  const isChangingChannel = useRef(false);

  const resendOtp = route.params?.resendOtp;
  useEffect(() => {
    if (resendOtp) showToast('OTP berhasil dikirim ulang');
  }, [resendOtp]);

  useEffect(
    () => () => {
      if (isChangingChannel.current) return;
      dispatch(OtpActions.otpResetStatus());
      dispatch(OtpActions.otpResetChoices());
    },
    [dispatch],
  );

  const handleEnd: Callback = (failure) => {
    if (failure === null) setAcceptance({ signIn: signInAfterCode(flow.dataTemp) });
    // A sign-up or sign-in has no message: whoever has left isn't signed in by the code.
    const result = failure ?? outcome.message;
    if (result) tellIfGone(result);
  };

  /** Goes back to the screen that needed the code. */
  const leaveFlow = () => {
    const { routes } = navigation.getState();
    const below = routes.findLastIndex(({ name }) => !steps.includes(name));
    navigation.pop(routes.length - 1 - below);
  };

  const changeChannel = () => {
    isChangingChannel.current = true;
    // The choice needs this flow, and the late answer to "Kirim Ulang" would lead back here.
    dispatch(OtpActions.otpResumeFlow(flow));
    dispatch(OtpActions.otpResetStatus());
    navigation.replace('ValidateOption');
  };

  /** The way back must lead neither to a used code nor to the forms before it. */
  const moveOn = (name: 'TabViewProfile' | 'PointPage') => {
    const { routes } = navigation.getState();
    if (routes.some((open) => open.name === name)) return navigation.navigate(name);
    const firstForm = routes.findIndex((open) => forms.includes(open.name));
    if (firstForm < 0) return navigation.replace(name);
    navigation.pop(routes.length - 1 - firstForm);
    Replace(name);
  };

  const goBack = () => {
    setAcceptance(undefined);
    if (purpose === 'stampExchange') return navigation.goBack();
    if (purpose === 'deleteAccount') return navigation.navigate('Homepage', { screen: 'Profile' });
    moveOn(purpose?.startsWith('redeemVoucher') ? 'PointPage' : 'TabViewProfile');
  };

  const { onwards } = outcome;
  const buttons: AlertButton[] = [{ text: 'Kembali', buttonPrimary: !onwards, onPress: goBack }];
  if (onwards) {
    const { text, route: nextRoute, track } = onwards;
    const goOn = () => {
      track();
      navigation.replace(nextRoute);
    };
    buttons.push({ text, buttonPrimary: true, onPress: goOn });
  }

  const header = <HeaderComponent back navigation={navigation} pageType="ValidateOtp" />;
  if (isLost)
    return (
      <Page header={header}>
        <EmptyView
          role="alert"
          text="Kode Anda tidak berlaku lagi. Silakan kembali dan minta kode baru."
          action={{ title: 'Kembali', onPress: () => leave(navigation) }}
        />
      </Page>
    );
  return (
    <>
      <Page scroll snackbar={snackbar} hasHelpButton header={header} style={styles.page}>
        <PhonePicture within={dimensions.width} />
        <PrimaryTextBold style={styles.prompt}>
          {dropBreaksIfScaled('Silahkan masukkan kode OTP\nyang telah dikirimkan ke')}
        </PrimaryTextBold>
        {!!sentTo && <SecondaryTextBold style={styles.target}>{sentTo}</SecondaryTextBold>}
        <OtpInputForm
          flow={{ ...flow, sentTo }}
          onChangeChannel={changeChannel}
          onEnd={handleEnd}
        />
      </Page>
      <FloatingHelpButton />
      <AlertModal
        modalVisible={acceptance?.signIn === null}
        imageName={outcome.imageName}
        title={outcome.title}
        message={outcome.message}
        buttons={buttons}
      />
      {acceptance?.signIn && <SignInAfterCode request={acceptance.signIn} onLeave={leaveFlow} />}
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.md, padding: space.lg },
  prompt: { fontSize: 15, lineHeight: 22, textAlign: 'center' },
  target: { fontSize: 16, textAlign: 'center' },
});
