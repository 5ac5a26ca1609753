import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Button from '@/kit/controls/Button';
import IconButton from '@/kit/controls/IconButton';
import Loading from '@/kit/loading/Loading';
import { useInFront } from '@/kit/page/useInFront';
import CodeScanner from '@/platform/scanner/CodeScanner';
import { dimensions, PrimaryTextMedium, radii, space } from '@/theme';

interface Props {
  /** Reads barcodes of products. Without it, the scanner reads QR codes of stores. */
  isBarcode?: boolean;
  validateBarcode?: (code: string) => void;
  validateQrcode?: (text: string) => void;
  flashlight?: boolean;
  setFlashlight?: () => void;
  /** Why the last code couldn't be used. */
  error?: string;
  /** Looks up the last code again: the scanner reports a code only once while it stays in view. */
  onRetry?: () => void;
  /** The scanned code is being looked up. */
  onScan?: boolean;
  /** Another page or a dialog covers the camera, which is switched off meanwhile. */
  covered?: boolean;
  /** How much of the lower edge a panel covers; by default, only its rounded corners do. */
  coveredHeight?: number;
}

/** The camera with a frame that shows where to hold the code, and with its light. */
export default function CameraScanner({
  isBarcode = false,
  validateBarcode,
  validateQrcode,
  flashlight = false,
  setFlashlight,
  error,
  onRetry,
  onScan,
  covered = false,
  coveredHeight = radii.lg,
}: Props) {
  const isInFront = useInFront();
  const [hasCamera, setHasCamera] = useState(true);
  const target = isBarcode ? 'barcode produk' : 'kode QR toko';
  const hint = hasCamera
    ? `Arahkan kamera ke ${target}`
    : 'Kamera belum dapat dipakai. Izinkan akses kamera di pengaturan perangkat Anda, dan tutup aplikasi lain yang memakainya.';
  return (
    <View style={[styles.place, { paddingBottom: coveredHeight + space.sm }]}>
      <CodeScanner
        kind={isBarcode ? 'barcode' : 'qrcode'}
        isOn={isInFront && !covered}
        torch={flashlight}
        paused={onScan}
        onScan={(text) => (isBarcode ? validateBarcode : validateQrcode)?.(text)}
        onCamera={setHasCamera}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.frame, isBarcode && styles.flat, onScan && styles.busy]}>
        {onScan && <Loading color="white" />}
        {onRetry && <Button small title="Coba Lagi" onPress={onRetry} />}
      </View>
      <PrimaryTextMedium role="status" style={styles.hint}>
        {error || (onScan ? 'Memeriksa kode…' : hint)}
      </PrimaryTextMedium>
      {hasCamera && (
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

const TORCH = 44;
/** The least height of the camera. In a lower window, the page scrolls. */
const LOWEST = 200;
/** The side of the frame. On low screens the light button is beside the frame and needs room. */
const SIZE = Math.min(230, dimensions.width - 2 * (TORCH + space.lg + space.sm));

const styles = StyleSheet.create({
  place: {
    flexGrow: 1,
    flexBasis: LOWEST,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.lg,
    overflow: 'hidden',
    paddingTop: space.md,
  },
  frame: {
    width: SIZE,
    height: SIZE,
    // Large texts leave it less room on low screens.
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: 'white',
    borderRadius: radii.md,
    pointerEvents: 'box-none',
  },
  flat: { height: SIZE * 0.6 },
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
    width: TORCH,
    height: TORCH,
    borderRadius: TORCH / 2,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});
