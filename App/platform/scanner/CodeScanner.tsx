import { type BarcodeSettings, Camera, CameraView } from 'expo-camera';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CodeScannerProps } from './codeScannerProps';
import { useFreshCodes } from './useFreshCodes';

/** What stands on products and in stores: a camera that runs can't be told to look for others. */
const codes: BarcodeSettings = {
  barcodeTypes: ['qr', 'ean13', 'ean8', 'upc_a', 'upc_e', 'code128', 'code39', 'itf14'],
};

/** The camera's picture; it reports the codes that come into view. */
export default function CodeScanner(props: CodeScannerProps) {
  const { isOn, onRefused, torch, style } = props;
  const [isAllowed, setIsAllowed] = useState(false);
  const report = useFreshCodes(props);
  const refused = useEffectEvent(() => onRefused?.());

  // An Android camera that goes takes the picture of every other one. To ask anew each time lets it
  // go before the next one comes.
  useEffect(() => {
    if (!isOn) return;
    let isWanted = true;
    Camera.requestCameraPermissionsAsync().then(({ granted }) => {
      if (isWanted) setIsAllowed(granted);
      if (isWanted && !granted) refused();
    });
    return () => {
      isWanted = false;
      setIsAllowed(false);
    };
  }, [isOn]);

  return (
    <View style={[styles.background, style]}>
      {isOn && isAllowed && (
        <CameraView
          style={StyleSheet.absoluteFill}
          enableTorch={torch}
          barcodeScannerSettings={codes}
          onBarcodeScanned={({ data, type }) => report(data, type)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  background: { overflow: 'hidden', backgroundColor: '#1A1A1A' },
});
