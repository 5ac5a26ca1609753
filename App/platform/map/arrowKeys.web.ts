import type { KeyDownEvent } from 'react-native';
import { entryOf } from '@/basics/entryOf';

const ways: Record<string, [north: number, east: number]> = {
  ArrowUp: [1, 0],
  ArrowDown: [-1, 0],
  ArrowLeft: [0, -1],
  ArrowRight: [0, 1],
};

export const arrowKeys = (move: (north: number, east: number) => void) => ({
  tabIndex: 0 as const,
  'aria-label': 'Peta, digeser dengan tombol panah',
  onKeyDown(event: KeyDownEvent) {
    const way = entryOf(ways, event.nativeEvent.key);
    if (!way) return;
    // The page would scroll.
    event.preventDefault();
    move(...way);
  },
});
