import type { StyleProp, ViewStyle } from 'react-native';

export interface CodeScannerProps {
  kind: 'barcode' | 'qrcode';
  /** Turns the camera on. Its light is off whenever the camera is. */
  isOn: boolean;
  /** Gets the text of each code that comes into view, once. */
  onScan: (text: string) => void;
  /** Tells whether the camera works: not if there is none, or until the shopper allows it. */
  onCamera?: (works: boolean) => void;
  torch?: boolean;
  /** Ignores codes for now. A code that is still in view afterwards counts. */
  paused?: boolean;
  style?: StyleProp<ViewStyle>;
}
