import { useSafeAreaInsets } from 'react-native-safe-area-context';

const MARGIN = 10;
const HEIGHT_AND_AIR = 78;

/** Where the floating tab bar stands, clear of the phone's home bar or keys, and what it covers. */
export function useTabBarPlace() {
  const insets = useSafeAreaInsets();
  const bottom = Math.max(MARGIN, insets.bottom);
  return { bottom, covered: bottom + HEIGHT_AND_AIR };
}
