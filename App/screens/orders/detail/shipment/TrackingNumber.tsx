import { StyleSheet, View } from 'react-native';
import Picture from '@/kit/picture/Picture';
import { SecondaryText, SecondaryTextMedium, space } from '@/theme';
import type { OrderShipment } from '@/types/order';
import { trackingNumber } from './deliveryFacts';

interface Props {
  shipment: OrderShipment;
  carrier: NonNullable<OrderShipment['carrier']>;
}

/** A shipment's carrier and tracking number. */
export default function TrackingNumber({ shipment, carrier }: Props) {
  const number = trackingNumber(shipment);
  if (!number) return null;
  return (
    <View style={styles.row}>
      <SecondaryText>No Resi</SecondaryText>
      <Picture path={carrier.logo_url} width={72} height={36} label={carrier.carrier_name} />
      <SecondaryTextMedium selectable style={styles.number}>
        {number}
      </SecondaryTextMedium>
    </View>
  );
}

const styles = StyleSheet.create({
  // A long number wraps below the carrier's logo.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.sm,
  },
  number: { flexShrink: 1, textAlign: 'center' },
});
