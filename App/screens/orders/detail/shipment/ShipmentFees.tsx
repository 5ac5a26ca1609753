import { StyleSheet, View } from 'react-native';
import { rupiah } from '@/basics/format';
import FactRow from '@/kit/text/FactRow';
import { space } from '@/theme';
import type { OrderShipment } from '@/types/order';

export default function ShipmentFees({ shipment }: { shipment: OrderShipment }) {
  const { biaya_kirim, biaya_layanan, total } = shipment;
  return (
    <View style={styles.rows}>
      <FactRow label="Biaya Kirim" value={biaya_kirim > 0 ? rupiah(biaya_kirim) : 'Gratis'} />
      <FactRow label="Biaya Layanan" value={rupiah(biaya_layanan || 0)} />
      <FactRow isTotal label="Total" value={rupiah(total || 0)} />
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: space.sm } });
