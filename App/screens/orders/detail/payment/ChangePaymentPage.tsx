import { StyleSheet } from 'react-native';
import HeaderComponent from '@/components/header/HeaderComponent';
import Button from '@/kit/controls/Button';
import Page from '@/kit/page/Page';
import type { ScreenProps } from '@/navigation/params';
import { eventType, trackMixpanel } from '@/shop/analytics';
import { PrimaryText, PrimaryTextBold, space } from '@/theme';
import { changesLeft } from './changesLeft';

/** Asks again before the payment method is changed, as only two changes are allowed. */
export default function ChangePaymentPage({ navigation, route }: ScreenProps<'ChangePaymentPage'>) {
  const { paymentId, hasChangedPayment = null, bankName, paymentType } = route.params ?? {};
  const remainingChanges = changesLeft(hasChangedPayment);
  const change = () => {
    trackMixpanel(eventType.UBAH_METODE_PEMBAYARAN_POP_UP, {
      'Bank Name': bankName,
      'Payment Type': paymentType,
      Location: 'Pesanan Saya',
    });
    navigation.navigate('PaymentPage', {
      utmParameter: '',
      payment_cart_id: paymentId,
      changePayment: true,
    });
  };
  return (
    <Page header={<HeaderComponent back navigation={navigation} />} style={styles.content}>
      {remainingChanges > 0 ? (
        <PrimaryText style={styles.text}>
          Apakah Anda yakin ingin mengubah metode pembayaran? Anda memiliki{' '}
          <PrimaryTextBold>{`${remainingChanges}\u00a0kali`}</PrimaryTextBold> kesempatan untuk
          mengubah metode pembayaran Anda.
        </PrimaryText>
      ) : (
        <PrimaryText role="status" style={styles.text}>
          Metode pembayaran pesanan ini tidak dapat diubah lagi.
        </PrimaryText>
      )}
      <Button
        fullWidth
        title="Ubah Metode Pembayaran"
        disabled={!remainingChanges}
        onPress={change}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.xl, padding: space.lg, paddingTop: space.xl },
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center' },
});
