import { useWindowDimensions } from 'react-native';
import { COLUMN } from '@/theme/room';

/** The column that public/index.html draws, as it is now. */
export function useRoom() {
  const { width, height } = useWindowDimensions();
  return { width: Math.min(width, COLUMN), height };
}
