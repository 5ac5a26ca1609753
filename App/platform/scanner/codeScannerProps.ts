import type { StyleProp, ViewStyle } from 'react-native';

export interface CodeScannerProps {
  kind: 'barcode' | 'qrcode';
  /** The camera works; else it rests, and its light is off. */
  isOn: boolean;
  /** Gets the text of each code that comes into view, once. */
  onScan: (text: string) => void;
  /** The shopper refused the camera, or there is none. */
  onRefused?: () => void;
  torch?: boolean;
  /** Codes are ignored; one that stays in view counts afterwards. */
  paused?: boolean;
  style?: StyleProp<ViewStyle>;
}
