import { useEffect, useState } from 'react';
import { keyboard } from '@/platform/keyboard';

/** Whether there is little room: what floats over a page would cover the field that is typed into. */
export function useKeyboardOpen() {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => keyboard.onChange(setIsOpen), []);
  return isOpen;
}
