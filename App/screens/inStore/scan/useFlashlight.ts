import { useState } from 'react';
import { useInFront } from '@/kit/page/useInFront';

/** The camera's light. It turns off after each code that was read, and when the page is left. */
export function useFlashlight(hasRead: boolean) {
  const isInFront = useInFront();
  const [flashlight, setIsOn] = useState(false);
  if (flashlight && (hasRead || !isInFront)) setIsOn(false);
  return { flashlight, setFlashlight: () => setIsOn(!flashlight) };
}
