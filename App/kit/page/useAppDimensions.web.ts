import { useWindowDimensions } from 'react-native';
import { COLUMN_WIDTH } from '@/theme/room';

/** The current size of the column that public/index.html makes. */
export function useAppDimensions() {
  const { width, height } = useWindowDimensions();
  return { width: Math.min(width, COLUMN_WIDTH), height };
}
