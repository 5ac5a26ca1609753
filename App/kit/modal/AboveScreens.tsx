import { createContext, type ReactNode, useState } from 'react';
import Front from '../page/Front';

/** Makes the screens count as covered until the returned function is called. */
export const CoverScreens = createContext<(() => () => void) | undefined>(undefined);

interface Props {
  screens: ReactNode;
  /** While a modal in here is open, the screens' dialogs are hidden; they come back after it. */
  children: ReactNode;
}

/** Renders the screens, and above them the modals that concern the whole app. */
export default function AboveScreens({ screens, children }: Props) {
  const [coverCount, setCoverCount] = useState(0);
  const [cover] = useState(() => () => {
    setCoverCount((count) => count + 1);
    return () => setCoverCount((count) => count - 1);
  });
  return (
    <>
      <Front isInFront={coverCount === 0}>{screens}</Front>
      <CoverScreens value={cover}>{children}</CoverScreens>
    </>
  );
}
