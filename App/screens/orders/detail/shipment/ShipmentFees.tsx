import { StyleSheet, View } from 'react-native';
import { rupiah } from '@/library/format';
import { space } from '@/theme';
import type { OrderShipment } from '@/types/order';
import SummaryRow from '../summary/SummaryRow';

export default function ShipmentFees({ shipment }: { shipment: OrderShipment }) {
  const { biaya_kirim, biaya_layanan, total } = shipment;
  return (
    <View style={styles.rows}>
      <SummaryRow label="Biaya Kirim" value={biaya_kirim > 0 ? rupiah(biaya_kirim) : 'Gratis'} />
      <SummaryRow label="Biaya Layanan" value={rupiah(biaya_layanan || 0)} />
      <SummaryRow isTotal label="Total" value={rupiah(total || 0)} />
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: space.sm } });
