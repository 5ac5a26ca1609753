import type { StyleProp, ViewStyle } from 'react-native';

export interface CodeScannerProps {
  kind: 'barcode' | 'qrcode';
  /** Gets the text of each code that comes into view, once. */
  onScan: (text: string) => void;
  /** The shopper refused the camera, or there is none. */
  onRefused?: () => void;
  torch?: boolean;
  /** Codes are ignored while a dialog lies over the camera. */
  paused?: boolean;
  style?: StyleProp<ViewStyle>;
}
