import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import OtpInputForm from '@/components/account/otp/OtpInputForm';
import PhonePicture from '@/components/account/PhonePicture';
import { useTillCode } from '@/components/account/useTillCode';
import FloatingHelpButton from '@/components/help/FloatingHelpButton';
import AlertModal, { ImageName } from '@/kit/modal/AlertModal';
import { useMessages } from '@/kit/page/useMessages';
import MessageToast from '@/kit/toast/MessageToast';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import OtpActions, { type OtpFlow } from '@/store/otp';
import {
  colors,
  dimensions,
  dropBreaksIfScaled,
  PrimaryText,
  SecondaryTextBold,
  space,
} from '@/theme';

/** A code without a purpose pays with points at the till. */
const payment: OtpFlow = { dataChoices: null, dataTemp: null, generateData: null, sentTo: '' };

const CONFIRMED = 'Mohon lanjutkan pembayaran ke kasir.';

/** The shopper types the code that a store's till has requested, to pay there with points. */
export default function PaymentCode() {
  const dispatch = useAppDispatch();
  const { successValidatePayWithPoint: isPaid, errValidate: failure } = useAppSelector(
    ({ otp }) => otp,
  );
  const [payments, setPayments] = useState(0);
  const { tellIfGone } = useMessages();
  useTillCode();

  useEffect(() => {
    dispatch(OtpActions.otpInit());
    return () => {
      dispatch(OtpActions.otpInit());
    };
  }, [dispatch]);

  const finish = () => {
    dispatch(OtpActions.otpInit());
    setPayments(payments + 1);
  };
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <PhonePicture within={dimensions.width} />
        <SecondaryTextBold style={styles.title}>
          {dropBreaksIfScaled(
            'Masukkan kode OTP\nuntuk melanjutkan pembayaran\nmenggunakan Point di Toko',
          )}
        </SecondaryTextBold>
        <OtpInputForm
          key={payments}
          flow={payment}
          onEnd={(failure) => tellIfGone(failure ?? CONFIRMED)}
        />
        <PrimaryText style={styles.text}>
          Berlaku untuk transaksi Pay with Point saat melakukan pembelian produk di DOMVELA.
          Silahkan infokan pihak kasir untuk proses selanjutnya!
        </PrimaryText>
      </ScrollView>
      <MessageToast message={failure} duration={3000} style={{ backgroundColor: colors.red }} />
      <FloatingHelpButton />
      <AlertModal
        modalVisible={isPaid}
        imageName={ImageName.EMAIL}
        title="Berhasil"
        message={CONFIRMED}
        onDismiss={finish}
        buttons={[{ text: 'Mengerti', buttonPrimary: true, onPress: finish }]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.md, padding: space.lg, paddingBottom: 96 },
  title: { fontSize: 16, lineHeight: 23, textAlign: 'center' },
  text: { fontSize: 13, lineHeight: 19, textAlign: 'center' },
});
