import { View } from 'react-native';
import type { CoveredProps } from './coveredProps';

/** True: a covered screen leaves the view hierarchy to save memory. Its lists stay scrolled. */
export const detachPreviousScreen = true;

/** Hides a covered screen from screen readers. It stays mounted. */
export default function Covered({ isCovered, children }: CoveredProps) {
  return (
    <View aria-hidden={isCovered} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
