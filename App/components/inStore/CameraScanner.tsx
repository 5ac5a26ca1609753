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
  /** Why the last code has led to nothing. */
  error?: string;
  /** Looks the last code up again: it isn't read a second time while it stays in view. */
  onRetry?: () => void;
  /** What was read is being looked up. */
  onScan?: boolean;
  /** Another page or a dialog lies over the camera, which is off until it goes. */
  covered?: boolean;
  /** How high something else lies over its lower edge; without it the corners of a panel do. */
  roomBelow?: number;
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
  roomBelow = radii.lg,
}: Props) {
  const isInFront = useInFront();
  const [hasCamera, setHasCamera] = useState(true);
  const place = isBarcode ? 'barcode produk' : 'kode QR toko';
  const hint = hasCamera
    ? `Arahkan kamera ke ${place}`
    : 'Kamera belum dapat dipakai. Izinkan akses kamera di pengaturan perangkat Anda, dan tutup aplikasi lain yang memakainya.';
  return (
    <View style={[styles.place, { paddingBottom: roomBelow + space.sm }]}>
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
/** In a low window the page scrolls, so that the camera still sees something. */
const LOWEST = 200;
/** Leaves room for the light beside the frame, which reaches up to it on low screens. */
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
