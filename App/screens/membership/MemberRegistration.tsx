import dayjs from 'dayjs';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { formatDate, fullName } from '@/basics/format';
import { CODE_LENGTH } from '@/components/account/otp/CodeField';
import { useCountdown } from '@/components/account/otp/useCountdown';
import PatchPhoneModal from '@/components/account/PatchPhoneModal';
import ProfileOnly from '@/components/account/ProfileOnly';
import HeaderComponent from '@/components/header/HeaderComponent';
import AppConfig from '@/config/AppConfig';
import Button from '@/kit/controls/Button';
import DateField from '@/kit/controls/DateField';
import LabeledCheckBox from '@/kit/controls/LabeledCheckBox';
import TextField from '@/kit/controls/TextField';
import Page from '@/kit/page/Page';
import { usePersistedState } from '@/kit/page/persistedState';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import { openExternal } from '@/platform/openExternal';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OtpActions from '@/store/otp';
import RegisterActions from '@/store/register';
import { colors, SecondaryText, space } from '@/theme';
import { afterRegistration } from './afterRegistration';

/** Seconds until another code can be sent. */
const PAUSE = 90;
/** Ages that members can have. */
const YOUNGEST = 5;
const OLDEST = 100;

/** What the sister brand's back end answers to a wrong code. */
const wrongCode = [
  'invalid OTP',
  'HP tidak ditemukan',
  'Otp Number is required',
  'Otp has to be 6 digits long',
  'There is no row at position 0.',
];

/** Makes the customer a member of the sister brand, once a code has confirmed the phone. */
export default function MemberRegistration({
  navigation,
  route,
}: ScreenProps<'MemberRegistration'>) {
  const dispatch = useAppDispatch();
  const { snackbar, tellIfGone, whenHere } = useMessages();
  const company = route.params?.route ?? 'ZBT';
  const user = useAppSelector((state) => state.user.user);
  const [birthDate, setBirthDate] = usePersistedState('birth date', () => '1996-01-01');
  const [code, setCode] = useState('');
  const [hasAgreed, setHasAgreed] = usePersistedState('has agreed', () => false);
  const [step, setStep] = useState<'idle' | 'sending' | 'saving'>('idle');
  const [isSent, setIsSent] = useState(false);
  const [needsPhone, setNeedsPhone] = useState(false);
  const [failure, setFailure] = useState<string | null>(null);
  const countdown = useCountdown(PAUSE, false);
  const phone = user?.phone ?? '';

  const begin = (nextStep: 'sending' | 'saving') => {
    setStep(nextStep);
    setIsSent(false);
    setFailure(null);
  };
  const end = (failure: string | null) => {
    setStep('idle');
    setFailure(failure);
  };

  const typeCode = (typedCode: string) => {
    setCode(typedCode);
    setFailure(null);
    // The keyboard would cover the rest of the form.
    if (typedCode.length === CODE_LENGTH) Keyboard.dismiss();
  };

  const sendCode = () => {
    if (!phone) return setNeedsPhone(true);
    begin('sending');
    setCode('');
    const endSending = (failure: string | null) => {
      end(failure);
      setIsSent(failure === null);
      if (failure === null) countdown.restart();
    };
    dispatch(
      OtpActions.otpVerifyPhoneRequest({ phone, company_id: 'ZBT' }, (failure) => {
        if (failure !== null) return end(failure);
        dispatch(OtpActions.otpOrvRequest({ phone, action: 'register' }, endSending));
      }),
    );
  };

  const register = () => {
    begin('saving');
    const member = {
      phone,
      otp: code,
      email: user?.email ?? '',
      full_name: fullName(user),
      birth_date: user?.birth_date || dayjs(birthDate).format('YYYY-M-D'),
    };
    dispatch(
      RegisterActions.registerOrvRequest(member, (reason) => {
        const failure = reason && wrongCode.includes(reason) ? 'Kode OTP salah' : reason;
        end(failure);
        const upgradeParams = afterRegistration(company);
        tellIfGone(failure ?? upgradeParams.newMember);
        if (!failure) whenHere(() => navigation.replace('MemberUpgrade', upgradeParams));
      }),
    );
  };

  return (
    <Page
      scroll
      snackbar={snackbar}
      header={<HeaderComponent back navigation={navigation} />}
      footer={
        user && (
          <>
            <Button
              fullWidth
              title="Simpan"
              busy={step === 'saving'}
              disabled={code.length < CODE_LENGTH || !hasAgreed || step === 'sending'}
              onPress={register}
            />
            <Button
              fullWidth
              kind="text"
              title="Batal"
              onPress={() => navigation.navigate('Profile')}
              textStyle={styles.quiet}
            />
          </>
        )
      }
      style={styles.form}
    >
      <ProfileOnly reason="Masuk untuk mendaftar sebagai member.">
        {() => (
          <>
            <TextField label="Nama" editable={false} value={fullName(user)} />
            <TextField label="Email" editable={false} value={user?.email} />
            <TextField label="No. Handphone" editable={false} value={phone} />
            {user?.birth_date ? (
              <TextField
                label="Tanggal Lahir"
                editable={false}
                value={formatDate(user.birth_date, 'DD-MM-YYYY')}
              />
            ) : (
              <DateField
                label="Tanggal Lahir"
                value={birthDate}
                min={`${dayjs().year() - OLDEST}-01-01`}
                max={`${dayjs().year() - YOUNGEST}-12-31`}
                onChange={setBirthDate}
              />
            )}
            <View style={styles.code}>
              <TextField
                label="Kode OTP"
                placeholder="Kode OTP"
                takes="digits"
                autoComplete="one-time-code"
                maxLength={CODE_LENGTH}
                value={code}
                error={failure}
                onChangeText={typeCode}
                end={
                  <Button
                    small
                    title={countdown.isOver ? 'Kirim OTP' : countdown.text}
                    busy={step === 'sending'}
                    disabled={!countdown.isOver || step === 'saving'}
                    onPress={sendCode}
                  />
                }
              />
              {isSent && (
                <SecondaryText role="status" style={styles.sent}>
                  Kode OTP berhasil dikirim
                </SecondaryText>
              )}
            </View>
            <View>
              <LabeledCheckBox
                selected={hasAgreed}
                text="Saya telah membaca dan setuju dengan syarat dan ketentuan yang berlaku"
                onPress={() => setHasAgreed(!hasAgreed)}
              />
              <Button
                small
                kind="text"
                title="Baca syarat dan ketentuan"
                onPress={() => openExternal(`${AppConfig.orvSite}membership-terms-and-condition`)}
                style={styles.terms}
                textStyle={styles.link}
              />
            </View>
            <PatchPhoneModal
              patchPhoneModal={needsPhone}
              handleClosePhoneModal={() => setNeedsPhone(false)}
            />
          </>
        )}
      </ProfileOnly>
    </Page>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.lg, padding: space.lg },
  code: { gap: space.xs },
  sent: { fontSize: 12 },
  quiet: { color: colors.primary },
  // Aligned with the text of the checkbox above.
  terms: { alignSelf: 'flex-start', marginLeft: 29 },
  link: { textDecorationLine: 'underline' },
});
