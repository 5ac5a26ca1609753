import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import CodeScanner from '@/platform/scanner/CodeScanner';
import { PrimaryTextMedium, radii, space } from '@/theme';
import IconButton from '../kit/controls/IconButton';
import Loading from '../kit/loading/Loading';

interface Props {
  /** Reads barcodes of products. Without it, the scanner reads QR codes of stores. */
  isBarcode?: boolean;
  validateBarcode?: (code: string) => void;
  validateQrcode?: (text: string) => void;
  flashlight?: boolean;
  setFlashlight?: () => void;
  /** The last code has led to nothing. */
  error?: boolean;
  /** What was read is being looked up. */
  onScan?: boolean;
  /** Another page or a dialog lies over the camera, which is off until it goes. */
  covered?: boolean;
}

/** The camera with a frame that shows where to hold the code, and with its light. */
export default function CameraScanner({
  isBarcode = false,
  validateBarcode,
  validateQrcode,
  flashlight = false,
  setFlashlight,
  error,
  onScan,
  covered = false,
}: Props) {
  const isInFront = useIsFocused();
  const [isRefused, setIsRefused] = useState(false);
  const place = isBarcode ? 'barcode produk' : 'kode QR toko';
  const hint = isRefused
    ? 'Kamera belum dapat dipakai. Izinkan akses kamera di pengaturan perangkat Anda.'
    : `Arahkan kamera ke ${place}`;
  return (
    <View style={styles.place}>
      <CodeScanner
        kind={isBarcode ? 'barcode' : 'qrcode'}
        isOn={isInFront && !covered}
        torch={flashlight}
        paused={onScan}
        onScan={(text) => (isBarcode ? validateBarcode : validateQrcode)?.(text)}
        onRefused={() => setIsRefused(true)}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.frame, isBarcode && styles.flat, onScan && styles.busy]}>
        {onScan && <Loading color="white" />}
      </View>
      <PrimaryTextMedium role="status" style={styles.hint}>
        {error ? 'Maaf, produk yang Anda cari tidak ditemukan' : hint}
      </PrimaryTextMedium>
      {!isRefused && (
        <IconButton
          icon="torch"
          label={flashlight ? 'Matikan lampu' : 'Nyalakan lampu'}
          color="white"
          onPress={() => setFlashlight?.()}
          style={styles.torch}
        />
      )}
    </View>
  );
}

const SIZE = 230;

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.lg },
  frame: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: 'white',
    borderRadius: radii.md,
    pointerEvents: 'none',
  },
  flat: { width: SIZE * 1.2, height: SIZE * 0.6 },
  busy: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  hint: {
    maxWidth: 290,
    paddingHorizontal: space.md,
    paddingVertical: space.xs,
    borderRadius: radii.sm,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
    color: 'white',
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
  },
  torch: {
    position: 'absolute',
    top: space.lg,
    right: space.lg,
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
