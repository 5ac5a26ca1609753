import { View } from 'react-native';
import type { CoveredProps } from './coveredProps';

/** Whether a covered screen leaves the view hierarchy to save memory; it keeps its place. */
export const detachPreviousScreen = true;

/** Hides a covered screen from screen readers; it stays mounted, in its place. */
export default function Covered({ isCovered, children }: CoveredProps) {
  return (
    <View aria-hidden={isCovered} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
