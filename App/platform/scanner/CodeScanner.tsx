import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CodeScannerProps } from './codeScannerProps';
import { codeTypes } from './codeTypes';
import { useFreshCodes } from './useFreshCodes';

/** The camera's picture; it reports the codes that come into view. */
export default function CodeScanner(props: CodeScannerProps) {
  const [permission, askPermission] = useCameraPermissions();
  const report = useFreshCodes(props);
  const ask = useEffectEvent(async () => {
    const { granted } = await askPermission();
    if (!granted) props.onRefused?.();
  });

  useEffect(() => {
    ask();
  }, []);

  return (
    <View style={[styles.background, props.style]}>
      {permission?.granted && (
        <CameraView
          style={StyleSheet.absoluteFill}
          enableTorch={props.torch}
          barcodeScannerSettings={{ barcodeTypes: codeTypes[props.kind] }}
          onBarcodeScanned={({ data }) => report(data)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  background: { overflow: 'hidden', backgroundColor: '#1A1A1A' },
});
