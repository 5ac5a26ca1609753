import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import { failureOf } from '@/http/outcome';
import { useAnswer } from '@/http/useAnswer';
import { useRequest } from '@/http/useRequest';
import Button from '@/kit/controls/Button';
import Page from '@/kit/page/Page';
import { useMessages } from '@/kit/page/useMessages';
import type { ScreenProps } from '@/navigation/params';
import { showAlert } from '@/platform/showAlert';
import { requests } from '@/shop/requests';
import { useAppDispatch } from '@/store/hooks';
import OtpActions from '@/store/otp';
import { PrimaryText, SecondaryTextBold, space, textScale } from '@/theme';
import type { ClosingReason } from '@/types/customer';
import { useOtpStatusReset } from '../../otp/useOtpStatusReset';
import { useSendGuestsToSignIn } from '../useSendGuestsToSignIn';
import ReasonPicker from './ReasonPicker';

const consequences = [
  'Data Nomor HP atau e-mail tidak dapat dipakai kembali untuk mendaftar di akun Domvela Apps lainnya',
  'Penutupan akun hanya bisa diproses jika sudah tidak ada transaksi yang berjalan di akun kamu, serta tidak memiliki tanggungan cicilan pinjaman online',
  'Verifikasi OTP penutupan akun akan dikirimkan oleh Mondavio. Jangan berikan kode OTP anda kepada orang lain.',
];

/** Closes the account with a code, if no order is under way. */
export default function DeleteAccountPage({ navigation }: ScreenProps<'DeleteAccountPage'>) {
  useSendGuestsToSignIn();
  useOtpStatusReset();
  const dispatch = useAppDispatch();
  const { snackbar, tell, isHere } = useMessages();
  const reasons = useAnswer(requests.getClosingReasons);
  const { ask: askWhetherPossible } = useRequest(requests.getClosingCheck);
  const [reason, setReason] = useState<ClosingReason>();
  const [isBusy, setIsBusy] = useState(false);

  const end = (failure: string | null) => {
    setIsBusy(false);
    if (failure) tell(failure);
  };
  const close = async ({ inactive_reason_id: reasonId }: ClosingReason) => {
    setIsBusy(true);
    const response = await askWhetherPossible();
    const failure = failureOf(response);
    if (failure) return end(failure);
    if (!response.data?.data?.is_can_inactive_account) {
      end(null);
      showAlert('Penutupan Akun Gagal', 'Silahkan selesaikan transaksi anda terlebih dahulu', [
        { text: 'Kembali' },
      ]);
      return;
    }
    // This code would take the place of one that the shopper has requested for something else since.
    if (!isHere()) return end(null);
    dispatch(
      OtpActions.otpDeleteAccountRequest({ data: { channel: 'chat' } }, { reasonId }, (failure) => {
        end(failure);
        if (!failure && isHere()) navigation.navigate('ValidateOtp', { purpose: 'deleteAccount' });
      }),
    );
  };

  return (
    <Page
      scroll
      snackbar={snackbar}
      header={<HeaderComponent back navigation={navigation} />}
      footer={
        <Button
          fullWidth
          title="Tutup Akun"
          busy={isBusy}
          disabled={!reason}
          onPress={() => reason && close(reason)}
        />
      }
      style={styles.page}
    >
      <SecondaryTextBold role="heading" style={styles.heading}>
        Hal yang harus kamu ketahui setelah tutup akun
      </SecondaryTextBold>
      {consequences.map((text, index) => (
        <View key={text} style={styles.row}>
          <PrimaryText style={[styles.text, styles.number]}>{index + 1}.</PrimaryText>
          <PrimaryText style={[styles.text, styles.consequence]}>{text}</PrimaryText>
        </View>
      ))}
      <SecondaryTextBold role="heading" style={styles.heading}>
        Kenapa kamu ingin tutup akun?
      </SecondaryTextBold>
      <ReasonPicker reasons={reasons} chosen={reason} onChoose={setReason} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.md, padding: space.lg },
  heading: { fontSize: 16, lineHeight: 22 },
  row: { flexDirection: 'row', gap: space.sm },
  text: { fontSize: 14, lineHeight: 21 },
  number: { minWidth: 16 * textScale },
  consequence: { flex: 1 },
});
