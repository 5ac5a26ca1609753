import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import EasyModal, { type EasyModalRef } from '@/kit/modal/EasyModal';
import QrCode from '@/kit/qr/QrCode';
import { colors, PrimaryText, radii, SecondaryTextBold, space } from '@/theme';
import type { OrderShipment } from '@/types/order';
import { collectionCode } from './collectionCode';

interface Props {
  orderNo: string;
  shipment: OrderShipment;
}

/** The QR code and PIN with which the customer collects a shipment. A tap enlarges the code. */
export default function PickupCode({ orderNo, shipment }: Props) {
  const largeCode = useRef<EasyModalRef>(null);
  const code = collectionCode(shipment, orderNo);
  const pin = shipment.customer_pin_code;
  if (!code) return null;
  return (
    <View style={styles.row}>
      <Pressable
        role="button"
        aria-label="Perbesar kode QR"
        onPress={() => largeCode.current?.setModal(true)}
      >
        <QrCode value={code} size={65} label="Kode QR pengambilan" />
      </Pressable>
      {!!pin && (
        <View style={styles.words}>
          <PrimaryText>Kode Pick Up Point :</PrimaryText>
          <SecondaryTextBold selectable style={styles.pin}>
            {pin}
          </SecondaryTextBold>
        </View>
      )}
      <EasyModal ref={largeCode} size={50} close label="Kode QR pengambilan">
        <View style={styles.large}>
          <QrCode value={code} size={250} label="Kode QR pengambilan" />
        </View>
      </EasyModal>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.lg,
    padding: space.lg,
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: radii.md,
  },
  words: { flex: 1, gap: space.xs },
  pin: { fontSize: 22, letterSpacing: 2 },
  large: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
