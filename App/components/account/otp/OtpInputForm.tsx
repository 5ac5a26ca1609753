import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Action } from 'redux';
import AppConfig from '@/config/AppConfig';
import Lottie from '@/kit/animation/Lottie';
import Button from '@/kit/controls/Button';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OtpActions, { type OtpFlow } from '@/store/otp';
import { contactIn } from '@/store/otpFlows';
import type { Callback } from '@/store/storeRecord';
import { colors, dimensions, ErrorText, PrimaryText, PrimaryTextBold, space } from '@/theme';
import { Normalize } from '@/theme/Normalize';
import AccountError from './AccountError';
import CodeField, { CODE_LENGTH } from './CodeField';
import { resendCodeAction, trackCode, trackFailedCode, verifyCodeAction } from './flows';
import { useCountdown } from './useCountdown';
import { useNewestError } from './useNewestError';

const RESEND_PAUSE_SECONDS = 90;
const fixedChannelActions = ['verify-phone', 'verify-email'];

interface Props {
  /** What the code is for. The store may hold another flow by now, begun by another page. */
  flow: OtpFlow;
  /** Opens the choice of another channel. The link is hidden in flows with only one channel. */
  onChangeChannel?: () => void;
  /** Called with the outcome of a code, even after the form has closed. */
  onEnd?: Callback;
}

/**
 * The field for the code of a flow, with a button to request a new code. A complete code is verified
 * at once, and again by a tap on "Verifikasi". The screen decides what follows.
 */
export default function OtpInputForm({ flow, onChangeChannel, onEnd }: Props) {
  const dispatch = useAppDispatch();
  const otp = useAppSelector((state) => state.otp);
  const auth = useAppSelector((state) => state.auth);
  const register = useAppSelector((state) => state.register);
  const user = useAppSelector((state) => state.user);
  const [code, setCode] = useState('');
  const [failedCode, setFailedCode] = useState('');
  const countdown = useCountdown(RESEND_PAUSE_SECONDS);

  const error = useNewestError(
    [
      otp.errGenerate,
      auth.err,
      register.err,
      otp.errValidate,
      otp.errGenerateOtpDeleteAccount,
      otp.err,
    ],
    // The index of `otp.err`: sending the code may have failed before the form opened.
    5,
  );
  const reportFailedCode = useEffectEvent((reason: string) => trackFailedCode(flow, reason));
  useEffect(() => {
    if (error) reportFailedCode(error);
  }, [error]);

  const isBusy =
    otp.fetchingValidate ||
    otp.fetchingVerify ||
    auth.fetching ||
    register.fetching ||
    user.fetching;
  const isSending = otp.fetchingGenerate || otp.fetchingVoucher || otp.fetchingStampExchange;

  /** Without this, the request would take what it needs from another page's flow. */
  const sendInFlow = (action: Action) => {
    dispatch(OtpActions.otpResumeFlow(flow));
    dispatch(action);
  };
  const verify = (typedCode: string) => {
    const verifyAction = verifyCodeAction(flow, typedCode, (failure, answer) => {
      if (failure !== null) setFailedCode(typedCode);
      onEnd?.(failure, answer);
    });
    if (!verifyAction) return;
    sendInFlow(verifyAction);
    trackCode('verify', flow);
  };
  const onType = (typedCode: string) => {
    setCode(typedCode);
    if (typedCode !== code && typedCode.length === CODE_LENGTH && !otp.fetchingValidate)
      verify(typedCode);
  };

  const resendAction = resendCodeAction(flow, (failure) => {
    // A code that wasn't sent can be requested again at once.
    if (failure === null) countdown.restart();
  });
  const resend = () => {
    if (!resendAction) return;
    setCode('');
    sendInFlow(resendAction);
    trackCode('resend', flow);
  };

  const canResend = countdown.isOver && !isSending && !isBusy;
  const canChangeChannel =
    onChangeChannel &&
    contactIn(flow.dataTemp) &&
    !fixedChannelActions.includes(flow.generateData?.action ?? '');

  return (
    <View style={styles.form}>
      <CodeField code={code} failedCode={failedCode} onChange={onType} />
      {error && <AccountError>{error}</AccountError>}
      {isSending && <Lottie customSize={Normalize(50)} />}
      {flow.dataChoices && resendAction && (
        <View style={styles.row}>
          <PrimaryText style={styles.text}>Jika belum menerima kode, silahkan klik</PrimaryText>
          <Button
            small
            kind="text"
            title="Kirim Ulang"
            disabled={!canResend}
            onPress={resend}
            style={styles.link}
            textStyle={[styles.linkText, !canResend && styles.inactiveText]}
          />
        </View>
      )}
      {flow.dataChoices && resendAction && !countdown.isOver && (
        <PrimaryTextBold role="timer" style={styles.clock}>
          {countdown.text}
        </PrimaryTextBold>
      )}
      {canChangeChannel && (
        <View style={styles.row}>
          <PrimaryText style={styles.text}>atau</PrimaryText>
          <Button
            small
            kind="text"
            title="Ganti Metode Verifikasi"
            disabled={isBusy}
            onPress={onChangeChannel}
            textStyle={styles.linkText}
          />
        </View>
      )}
      <Button
        title="Verifikasi"
        busy={isBusy}
        disabled={!code}
        onPress={() => verify(code)}
        style={[styles.verify, !code && styles.inactive]}
      />
      {AppConfig.developmentENV === 'stg' && otp.data && (
        <ErrorText style={styles.text}>
          {typeof otp.data === 'object' ? otp.data.message : `[STG Only] => ${otp.data}`}
        </ErrorText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.md },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontSize: 13, lineHeight: 19, textAlign: 'center' },
  link: { opacity: 1 },
  linkText: { textDecorationLine: 'underline' },
  inactiveText: { color: colors.inactive },
  clock: { color: colors.secondary, fontSize: 14, textAlign: 'center' },
  verify: { width: dimensions.width - 2 * space.lg },
  inactive: { backgroundColor: colors.inactive, opacity: 1 },
});
