import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import ShippingAddress from '@/components/address/ShippingAddress';
import Button from '@/kit/controls/Button';
import type { EasyModalRef } from '@/kit/modal/EasyModal';
import { openMaps } from '@/platform/openMaps';
import { colors, PrimaryText, SecondaryTextBold, SecondaryTextMedium, space } from '@/theme';
import type { OnlineOrder, OrderShipment } from '@/types/order';
import OrderTrackingModal from '../tracking/OrderTrackingModal';
import { deliveryAddressOf, senderOf, sentenceOf } from './deliveryFacts';
import { isPickup } from './facts';
import TrackingNumber from './TrackingNumber';

interface Props {
  order: OnlineOrder;
  shipment: OrderShipment;
}

/** The store and the address of a shipment, its tracking number and its state. */
export default function ShipmentDeliveryInfo({ order, shipment }: Props) {
  const history = useRef<EasyModalRef>(null);
  const { lead, store } = senderOf(shipment);
  const address = deliveryAddressOf(shipment);
  const sentence = sentenceOf(shipment, order.status);
  const position = shipment.shipping_from_geolocation?.split(',').slice(0, 2).join(',');
  const hasHistory = Boolean(shipment.shipment_tracking);
  return (
    <View style={styles.block}>
      <View>
        <PrimaryText style={styles.origin}>{lead}</PrimaryText>
        {!!store && <SecondaryTextBold style={styles.origin}>{store}</SecondaryTextBold>}
      </View>
      {isPickup(shipment) && !!position && (
        <Button
          small
          icon="map-pin"
          title="Lihat Map"
          onPress={() => openMaps(store ?? '', position)}
        />
      )}
      {address && <ShippingAddress address={address} />}
      {shipment.carrier && <TrackingNumber shipment={shipment} carrier={shipment.carrier} />}
      {(!!sentence || hasHistory) && (
        <View style={styles.status}>
          {!!sentence && (
            <SecondaryTextMedium style={styles.sentence}>{sentence}</SecondaryTextMedium>
          )}
          {hasHistory && (
            <Button
              fullWidth
              title="Lihat Detail"
              label="Lihat detail pengiriman"
              onPress={() => history.current?.setModal(true)}
            />
          )}
        </View>
      )}
      <OrderTrackingModal ref={history} order={order} shipment={shipment} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: space.md },
  origin: { fontSize: 16, lineHeight: 22, textAlign: 'center' },
  status: {
    alignSelf: 'stretch',
    gap: space.md,
    paddingVertical: space.lg,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.lightGrey,
  },
  sentence: { fontSize: 14, textAlign: 'center' },
});
