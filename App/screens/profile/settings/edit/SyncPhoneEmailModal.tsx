import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import PhonePicture from '@/components/account/PhonePicture';
import AppConfig from '@/config/AppConfig';
import Button from '@/kit/controls/Button';
import FadingModal from '@/kit/modal/FadingModal';
import { useAppDispatch } from '@/store/hooks';
import OtpActions from '@/store/otp';
import { dimensions, PrimaryText, radii, SecondaryTextMedium, space } from '@/theme';
import type { ContactConflict } from './contactConflict';

const WIDTH = dimensions.width * 0.78;
const ROOM_FOR_TEXT = WIDTH - 4 * space.lg;

const names = { phone: 'Nomor Ponsel', email: 'Email' };

interface Props {
  conflict: ContactConflict;
  open: boolean;
  /** Closes the dialog; `failure` says why nothing was changed. */
  onClose: (failure?: string) => void;
  /** A code is on its way to confirm the choice. */
  onCode: () => void;
}

/** Lets a member choose between two phone numbers or e-mail addresses. */
export default function SyncPhoneEmailModal({ conflict, open, onClose, onCode }: Props) {
  const dispatch = useAppDispatch();
  const [sent, setSent] = useState<string>();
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
    setSent(value);
    const end = (failure: string | null) => {
      setSent(undefined);
      onClose(failure ?? undefined);
    };
    const goOn = (failure: string | null) => {
      end(failure);
      if (!failure) onCode();
    };
    // To keep the member record's value, an agreed word is sent in place of a code.
    const otp = value === member && AppConfig.syncMemberOtpWord;
    if (otp)
      dispatch(
        kind === 'phone'
          ? OtpActions.otpVerifyChangePhoneRequest({ new_phone: value, otp }, end)
          : OtpActions.otpVerifyChangeEmailRequest({ new_email: value, otp }, end),
      );
    else
      dispatch(
        kind === 'phone'
          ? OtpActions.otpChangePhoneRequest({ new_phone: value }, goOn)
          : OtpActions.otpChangeEmailRequest({ new_email: value }, goOn),
      );
  };

  // One font size for both buttons, small enough for the longer text.
  const longest = Math.max(...values.map(({ length }) => length));
  const fontSize = Math.max(9, Math.min(16, ROOM_FOR_TEXT / longest / 0.6));
  return (
    <FadingModal label={title} open={open} style={styles.veil}>
      <ScrollView contentContainerStyle={styles.screen}>
        <View style={styles.card}>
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
              busy={sent === value}
              disabled={!!sent && sent !== value}
              onPress={() => choose(value)}
              style={styles.button}
              textStyle={{ fontSize }}
            />
          ))}
        </View>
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
