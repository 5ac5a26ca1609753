import { createContext, type ReactNode, useState } from 'react';
import Front from '../page/Front';

/** Takes the screens from the front until the returned function is called. */
export const CoverScreens = createContext<(() => () => void) | undefined>(undefined);

interface Props {
  screens: ReactNode;
  /** Its modals are seen over every dialog: those give way, and come back as they were. */
  children: ReactNode;
}

/** Holds the screens, and what concerns the whole app. */
export default function AboveScreens({ screens, children }: Props) {
  const [covers, setCovers] = useState(0);
  const [cover] = useState(() => () => {
    setCovers((count) => count + 1);
    return () => setCovers((count) => count - 1);
  });
  return (
    <>
      <Front isInFront={covers === 0}>{screens}</Front>
      <CoverScreens value={cover}>{children}</CoverScreens>
    </>
  );
}
