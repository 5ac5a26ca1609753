import { useWindowDimensions } from 'react-native';
import { dimensions } from '@/theme';

/**
 * The app's current size; `dimensions` are its size at the start, before the phone was turned or
 * unfolded. `Column` keeps that width, and scales everything down where it is too wide.
 */
export function useAppDimensions() {
  const window = useWindowDimensions();
  const { width } = dimensions;
  return { width, height: window.height / Math.min(1, window.width / width) };
}
