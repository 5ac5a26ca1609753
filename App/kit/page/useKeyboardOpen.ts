import { useEffect, useState } from 'react';
import { keyboard } from '@/platform/keyboard';

/** Whether the keyboard is open. What floats over a page must hide then, or it covers the field. */
export function useKeyboardOpen() {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => keyboard.onChange(setIsOpen), []);
  return isOpen;
}
