import { Image, Pressable, StyleSheet, View } from 'react-native';
import IconButton from '@/kit/controls/IconButton';
import Icon from '@/kit/icon/Icon';
import type { AppNavigationObject } from '@/navigation/params';
import { colors, PrimaryText, SecondaryTextBold, SecondaryTextMedium, space } from '@/theme';
import type { OnlineOrder, OrderShipment } from '@/types/order';
import { useCopy } from '../OrderPageContext';
import { shipmentHead } from './shipmentHead';

interface Props {
  order: OnlineOrder;
  shipment: OrderShipment;
  navigation: AppNavigationObject;
  showProgressBar: boolean;
  toggleProgressBar: () => void;
}

/** A shipment's state, its invoice number, and the button that shows its progress. */
export default function ShipmentStatusHeader(props: Props) {
  const { order, shipment, navigation, showProgressBar, toggleProgressBar } = props;
  const copy = useCopy();
  const { invoice_no } = shipment;
  const { label, picture, newOrderNo } = shipmentHead(shipment, order.status);
  const openNewOrder = () =>
    navigation.setParams({
      orderData: { order_id: newOrderNo ?? '', email: order.customer.email },
    });
  return (
    <View>
      <View style={styles.row}>
        <View style={styles.state}>
          <PrimaryText style={styles.caption}>Status Pesanan</PrimaryText>
          <View style={styles.head}>
            <Image source={picture} style={styles.picture} />
            <SecondaryTextMedium
              role={newOrderNo ? 'link' : undefined}
              onPress={newOrderNo ? openNewOrder : undefined}
              style={[styles.label, !!newOrderNo && styles.link]}
            >
              {label}
            </SecondaryTextMedium>
          </View>
        </View>
        {!!invoice_no && (
          <View style={styles.end}>
            <PrimaryText style={styles.caption}>No. Invoice</PrimaryText>
            <Pressable
              role="button"
              aria-label={`Salin ${invoice_no}`}
              hitSlop={14}
              onPress={() => copy(invoice_no)}
              style={styles.invoice}
            >
              <Icon name="copy" size={16} color={colors.domvelaBlue} />
              <SecondaryTextBold style={styles.number}>{invoice_no}</SecondaryTextBold>
            </Pressable>
          </View>
        )}
      </View>
      <IconButton
        icon={showProgressBar ? 'chevron-up' : 'chevron-down'}
        label="Tahapan pesanan"
        aria-expanded={showProgressBar}
        size={28}
        color={colors.domvelaBlue}
        // Not extended upwards, where the status or the invoice number may take taps.
        hitSlop={{ right: 8, bottom: 12, left: 8 }}
        onPress={toggleProgressBar}
        style={styles.toggle}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The invoice number wraps below a status that leaves it no room.
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: space.md },
  state: { flexGrow: 1, maxWidth: '100%', gap: space.sm },
  caption: { fontSize: 13 },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  picture: { width: 30, height: 30, resizeMode: 'contain' },
  label: { flexShrink: 1, fontSize: 15 },
  link: { marginTop: -20, paddingTop: 20, textDecorationLine: 'underline' },
  end: { alignItems: 'flex-end', gap: space.xs, maxWidth: '100%', marginLeft: 'auto' },
  invoice: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  number: { flexShrink: 1, fontSize: 13 },
  toggle: { alignSelf: 'center' },
});
