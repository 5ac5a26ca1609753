import { type ReactNode, useEffect, useState } from 'react';
import { firstScreen } from '@/library/firstScreen';

/** Builds what isn't part of the app's first screen once that one stands. */
export default function AfterFirstScreen({ children }: { children: ReactNode }) {
  const [isOver, setIsOver] = useState(firstScreen.isOver);
  useEffect(() => {
    firstScreen.whenOver().then(() => setIsOver(true));
  }, []);
  return isOver ? children : null;
}
