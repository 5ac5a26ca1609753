import { View } from 'react-native';
import type { CoveredProps } from './coveredProps';

/** Keeps what is out of sight in its place, but out of reach. */
export default function Covered({ isCovered, children }: CoveredProps) {
  return (
    <View aria-hidden={isCovered} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
