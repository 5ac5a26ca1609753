import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/basics/format';
import Note from '@/kit/text/Note';
import { colors, SecondaryTextMedium, space } from '@/theme';
import type { OrderPayment } from '@/types/order';
import BankTransfer from './BankTransfer';
import Deadline from './Deadline';
import { openInstructions } from './openInstructions';
import QrPayment from './QrPayment';

/** How and until when a new order is paid by bank transfer or QRIS. */
export default function PaymentInstructions({ payment }: { payment: OrderPayment }) {
  const isTransfer = payment.type === 'bank_transfer';
  const isQr = payment.method === 'qris';
  if (!isTransfer && !isQr) return null;
  return (
    <View style={styles.block}>
      {isTransfer && <BankTransfer payment={payment} />}
      {isQr && <QrPayment payment={payment} />}
      <Note>
        <Deadline time={formatDate(payment.expire_transaction, 'dddd, DD MMM YYYY HH:mm')} />{' '}
        <SecondaryTextMedium role="link" onPress={openInstructions} style={styles.link}>
          Petunjuk pembayaran
        </SecondaryTextMedium>
      </Note>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: space.md },
  link: { color: colors.domvelaBlue, textDecorationLine: 'underline' },
});
