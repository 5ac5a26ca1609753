import { lazy, Suspense, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { deviceEvents } from '../deviceEvents';
import { prepareCodeReader } from './codeReader';
import type { CodeScannerProps } from './codeScannerProps';
import { codeTypes } from './codeTypes';
import { useFreshCodes } from './useFreshCodes';

const Camera = lazy(() =>
  import('expo-camera').then(({ CameraView }) => ({ default: CameraView })),
);

async function openCamera(): Promise<boolean> {
  const { Camera: camera } = await import('expo-camera');
  const { granted } = await camera.requestCameraPermissionsAsync();
  if (granted) await prepareCodeReader();
  return granted;
}

export default function CodeScanner(props: CodeScannerProps) {
  const [hasCamera, setHasCamera] = useState(false);
  const report = useFreshCodes(props);
  const scanned = useEffectEvent((text: string) => {
    if (!props.paused) props.onScan(text);
  });
  const refused = useEffectEvent(() => props.onRefused?.());

  useEffect(() => deviceEvents.on('codeScanned', (text) => scanned(text)), []);

  useEffect(() => {
    openCamera().then(
      (granted) => (granted ? setHasCamera(true) : refused()),
      () => refused(),
    );
  }, []);

  return (
    <View style={[styles.background, props.style]}>
      {hasCamera && (
        <Suspense fallback={null}>
          <Camera
            style={StyleSheet.absoluteFill}
            enableTorch={props.torch}
            barcodeScannerSettings={{ barcodeTypes: codeTypes[props.kind] }}
            onBarcodeScanned={({ data }) => report(data)}
          />
        </Suspense>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  background: { overflow: 'hidden', backgroundColor: '#1A1A1A' },
});
