import { StyleSheet, View } from 'react-native';
import type { AppNavigationObject } from '@/navigation/params';
import { PrimaryText, PrimaryTextBold, radii, space } from '@/theme';
import type { OnlineOrder, OrderShipment } from '@/types/order';
import { moveOf } from './facts';

interface Props {
  order: OnlineOrder;
  shipment: OrderShipment;
  navigation: AppNavigationObject;
}

/** Asks the customer to choose what happens to a shipment that was moved to another store. */
export default function MoveNotice({ order, shipment, navigation }: Props) {
  const move = moveOf(shipment);
  if (move?.status !== 'customer_confirmation') return null;
  const { cart_id, customer_confirmation } = move;
  const confirm = () => {
    // The customer has already chosen, and has yet to pay.
    if (customer_confirmation === '10' && cart_id)
      navigation.navigate('PaymentPage', { cart_id, from: 'ConfirmationReorder' });
    else
      navigation.navigate('ConfirmationReorder', {
        itemData: { invoiceId: shipment.invoice_no, email: order.customer.email },
      });
  };
  return (
    <View style={styles.notice}>
      <PrimaryText style={styles.text}>
        Pesanan Anda telah dialihkan ke toko lain. Silahkan lakukan konfirmasi pesanan Anda{' '}
        <PrimaryTextBold role="link" onPress={confirm} style={styles.link}>
          disini
        </PrimaryTextBold>
      </PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { padding: space.md, borderRadius: radii.sm, backgroundColor: '#FDE8E6' },
  text: { fontSize: 14, lineHeight: 21, color: '#7A2B22' },
  link: { color: '#7A2B22', textDecorationLine: 'underline' },
});
