import { StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import type { AppNavigationObject } from '@/navigation/params';
import { PrimaryText, PrimaryTextBold, SecondaryTextMedium, space } from '@/theme';
import type { OnlineOrder } from '@/types/order';

interface Props {
  order: OnlineOrder;
  navigation: AppNavigationObject;
}

/** The buttons that request a return and show the state of earlier ones. */
export default function ReturnRow({ order, navigation }: Props) {
  const { order_no, customer, refund, shipment } = order;
  const { email } = customer;
  const canReturn = shipment.some(({ shipment_status }) => shipment_status === 'received');
  if (!canReturn && !refund.length) return null;
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <SecondaryTextMedium>Pengembalian Barang</SecondaryTextMedium>
        {refund.length > 0 && (
          <PrimaryText style={styles.text}>
            (Terdapat <PrimaryTextBold>{refund.length}</PrimaryTextBold> order dalam proses
            pengembalian)
          </PrimaryText>
        )}
      </View>
      <View style={styles.buttons}>
        {canReturn && (
          <Button
            small
            fullWidth
            kind="outlined"
            title="Ajukan"
            label="Ajukan pengembalian barang"
            onPress={() =>
              navigation.navigate('ReturnRefundPage', {
                itemDetail: { data: { email, order_no } },
              })
            }
          />
        )}
        {refund.length > 0 && (
          <Button
            small
            fullWidth
            title="Cek Status"
            label="Cek status pengembalian"
            onPress={() =>
              navigation.navigate('ReturnRefundStatusPage', {
                orderData: { email, order_id: order_no },
              })
            }
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  words: { flex: 1, gap: space.xs },
  text: { fontSize: 12, lineHeight: 18 },
  buttons: { gap: space.sm },
});
