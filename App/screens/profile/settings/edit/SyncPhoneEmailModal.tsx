import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useCodeRequest } from '@/components/account/otp/useCodeRequest';
import PhonePicture from '@/components/account/PhonePicture';
import AppConfig from '@/config/AppConfig';
import Button from '@/kit/controls/Button';
import FadingModal from '@/kit/modal/FadingModal';
import TapOutside from '@/kit/modal/TapOutside';
import DoubleTapGuard from '@/kit/motion/DoubleTapGuard';
import OtpActions from '@/store/otp';
import type { Callback } from '@/store/storeRecord';
import { dimensions, PrimaryText, radii, SecondaryTextMedium, space, textScale } from '@/theme';
import type { ContactMismatch } from './contactMismatch';

const WIDTH = dimensions.width * 0.78;
const ROOM_FOR_TEXT = WIDTH - 4 * space.lg;

const names = { phone: 'Nomor Ponsel', email: 'Email' };

interface Props {
  conflict: ContactMismatch;
  open: boolean;
  /** The choice is made. */
  onDone: () => void;
  /** A code is on its way to confirm the choice. */
  onCode: () => void;
  /** Called with the reason if the request failed, and without one if the shopper stops waiting. */
  onGiveUp: (failure?: string) => void;
}

/** Lets a member choose between two phone numbers or e-mail addresses. */
export default function SyncPhoneEmailModal({ conflict, open, onDone, onCode, onGiveUp }: Props) {
  const request = useCodeRequest();
  const [chosenContact, setChosenContact] = useState<string>();
  const { kind, account, member } = conflict;
  const values = [account, member].filter((value) => value !== undefined);
  const [title, message] =
    values.length > 1
      ? [
          `Data Anda tercatat dengan 2 ${names[kind]} berbeda.`,
          `Pilih ${names[kind]} yang ingin Anda gunakan :`,
        ]
      : [
          `Data Anda tercatat dengan ${names[kind]} berikut`,
          `Mohon klik untuk konfirmasi ${kind === 'phone' ? 'Nomor Telepon' : 'Email'} Anda :`,
        ];

  const choose = (value: string) => {
    setChosenContact(value);
    // To keep the member record's value, an agreed word is sent in place of a code.
    const otp = value === member && AppConfig.syncMemberOtpWord;
    const change = (end: Callback) => {
      if (kind === 'phone')
        return otp
          ? OtpActions.otpVerifyChangePhoneRequest({ new_phone: value, otp }, end)
          : OtpActions.otpChangePhoneRequest({ new_phone: value }, end);
      return otp
        ? OtpActions.otpVerifyChangeEmailRequest({ new_email: value, otp }, end)
        : OtpActions.otpChangeEmailRequest({ new_email: value }, end);
    };
    request.ask(change, (failure) => {
      if (failure !== null) onGiveUp(failure);
      else if (otp) onDone();
      else onCode();
    });
  };
  /** Closes the dialog while a request is running, and ignores its answer. */
  const leave = () => {
    request.forget();
    onGiveUp();
  };

  // One font size for both buttons, small enough for the longer text.
  const maxLength = Math.max(...values.map(({ length }) => length));
  const fontSize = Math.max(9, Math.min(16, ROOM_FOR_TEXT / maxLength / 0.6 / textScale));
  return (
    <FadingModal
      label={title}
      open={open}
      onRequestClose={request.isSending ? leave : undefined}
      style={styles.veil}
    >
      <ScrollView contentContainerStyle={styles.screen}>
        {request.isSending && <TapOutside onPress={leave} />}
        {/* The question about the addresses follows that about the phone numbers. */}
        <DoubleTapGuard step={kind} style={styles.card}>
          <PhonePicture within={WIDTH} />
          <SecondaryTextMedium role="heading" style={styles.title}>
            {title}
          </SecondaryTextMedium>
          <PrimaryText style={styles.text}>{message}</PrimaryText>
          {values.map((value) => (
            <Button
              key={value}
              fullWidth
              title={value}
              busy={request.isSending && chosenContact === value}
              disabled={request.isSending && chosenContact !== value}
              onPress={() => choose(value)}
              style={styles.button}
              textStyle={{ fontSize }}
            />
          ))}
        </DoubleTapGuard>
      </ScrollView>
    </FadingModal>
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  screen: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: space.lg },
  card: {
    width: WIDTH,
    gap: space.md,
    padding: space.lg,
    borderRadius: radii.md,
    backgroundColor: 'white',
  },
  title: { fontSize: 17, lineHeight: 23, textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
  button: { paddingHorizontal: space.lg },
});
