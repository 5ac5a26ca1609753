import { StyleSheet, View } from 'react-native';
import { formatLLL } from '@/basics/format';
import Button from '@/kit/controls/Button';
import type { AppNavigationObject } from '@/navigation/params';
import { colors, radii, SecondaryText, space } from '@/theme';
import type { OnlineOrder } from '@/types/order';
import { isExpiredOrCanceled } from '../shipment/facts';
import Deadline from './Deadline';
import { openInstructions } from './openInstructions';
import { redirectUrl } from './paymentData';

interface Props {
  order: OnlineOrder;
  navigation: AppNavigationObject;
}

/** Continues a payment that was begun at the provider of instalments. */
export default function PayLater({ order, navigation }: Props) {
  const { payment } = order;
  const page = payment.method === 'kredivo' && payment.status === 'pending' && redirectUrl(payment);
  // The payment of an order that was cancelled stays "pending".
  if (!page || isExpiredOrCanceled(order.status)) return null;
  const resume = () =>
    navigation.navigate('PaymentPage', {
      redirectUrl: page,
      continueExistingPayment: true,
      from: 'ConfirmationReorder',
      orderKredivo: order,
    });
  return (
    <View style={styles.box}>
      <SecondaryText style={styles.text}>
        <Deadline time={formatLLL(payment.expire_transaction)} />
      </SecondaryText>
      <Button
        kind="text"
        small
        icon="help-circle"
        title="Petunjuk Pembayaran"
        onPress={openInstructions}
      />
      <Button title="Lanjutkan Pembayaran" onPress={resume} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: space.sm,
    padding: space.lg,
    borderRadius: radii.md,
    backgroundColor: colors.notice,
  },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
});
