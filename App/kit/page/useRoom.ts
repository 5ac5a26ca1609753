import { useWindowDimensions } from 'react-native';
import { dimensions } from '@/theme';

/**
 * The app's room as it is now, where `dimensions` tell how it was at the start: phones get turned
 * and unfolded. `Column` keeps its width, and draws everything smaller where that is too wide.
 */
export function useRoom() {
  const window = useWindowDimensions();
  const { width } = dimensions;
  return { width, height: window.height / Math.min(1, window.width / width) };
}
