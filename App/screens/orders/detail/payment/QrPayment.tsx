import { Pressable, StyleSheet } from 'react-native';
import AppConfig from '@/config/AppConfig';
import Picture from '@/kit/picture/Picture';
import { SecondaryTextBold, space } from '@/theme';
import type { OrderPayment } from '@/types/order';
import { useCopy } from '../OrderPageContext';
import { qrPicture } from './paymentData';

/** The QR code that the shopper scans to pay. Testers copy its address by a tap. */
export default function QrPayment({ payment }: { payment: OrderPayment }) {
  const copy = useCopy();
  const picture = qrPicture(payment);
  if (!picture) return null;
  const isTest = AppConfig.developmentENV === 'stg';
  return (
    <Pressable
      role={isTest ? 'button' : undefined}
      disabled={!isTest}
      onPress={() => copy(picture)}
      style={styles.block}
    >
      <SecondaryTextBold style={styles.title}>Pembayaran QRIS</SecondaryTextBold>
      <Picture path={picture} width={180} height={180} label="Kode QRIS" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: space.sm },
  title: { fontSize: 16 },
});
