import { type ReactNode, useEffect, useState } from 'react';
import { firstScreen } from './firstScreen';

/** Builds its children once the app's first screen is shown. */
export default function AfterFirstScreen({ children }: { children: ReactNode }) {
  const [isOver, setIsOver] = useState(firstScreen.isOver);
  useEffect(() => {
    firstScreen.whenOver().then(() => setIsOver(true));
  }, []);
  return isOver ? children : null;
}
