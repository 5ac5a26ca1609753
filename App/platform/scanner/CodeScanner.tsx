import { type BarcodeSettings, Camera, CameraView, type PermissionResponse } from 'expo-camera';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appState } from '../appState';
import type { CodeScannerProps } from './codeScannerProps';
import { useFreshCodes } from './useFreshCodes';

type Kind = CodeScannerProps['kind'];

/**
 * The codes on products and in stores. Android reports only one code in each picture, so the camera
 * looks for one kind at a time.
 */
const codes: Record<Kind, BarcodeSettings> = {
  barcode: { barcodeTypes: ['ean13', 'ean8', 'upc_a', 'upc_e', 'code128', 'code39', 'itf14'] },
  qrcode: { barcodeTypes: ['qr'] },
};

/** The camera's picture; it reports the codes that come into view. */
export default function CodeScanner(props: CodeScannerProps) {
  const { kind, isOn, onCamera, torch, style } = props;
  /** What the camera may look for now. A running one can't switch to another kind. */
  const [wantedKind, setWantedKind] = useState<Kind | null>(null);
  const report = useFreshCodes(props);
  const tell = useEffectEvent((works: boolean) => onCamera?.(works));

  // On Android, a camera view that unmounts stops the camera of every other view too. Asking for
  // the permission each time lets the old view unmount before the next one mounts.
  useEffect(() => {
    if (!isOn) return;
    let isWanted = true;
    const follow = ({ granted }: PermissionResponse) => {
      if (!isWanted) return;
      setWantedKind(granted ? kind : null);
      tell(granted);
    };
    Camera.requestCameraPermissionsAsync().then(follow);
    // The shopper may come back from the phone's settings.
    const stop = appState.onChange((isActive) => {
      if (isActive) Camera.getCameraPermissionsAsync().then(follow);
    });
    return () => {
      isWanted = false;
      stop();
      setWantedKind(null);
    };
  }, [isOn, kind]);

  return (
    <View style={[styles.background, style]}>
      {isOn && wantedKind === kind && (
        <CameraView
          style={StyleSheet.absoluteFill}
          enableTorch={torch}
          barcodeScannerSettings={codes[kind]}
          onBarcodeScanned={({ data, type }) => report(data, type)}
          // Another app may use the camera until the shopper comes back. Some tablets have none.
          onMountError={() => {
            setWantedKind(null);
            onCamera?.(false);
          }}
          onCameraReady={() => onCamera?.(true)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  background: { overflow: 'hidden', backgroundColor: '#1A1A1A' },
});
