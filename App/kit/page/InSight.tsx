import { type ReactNode, useContext, useEffect, useState } from 'react';
import { createSight, InFront, SightAround } from '@/http/sight';

interface Props {
  isShown: boolean;
  children: ReactNode;
}

/** Lets what lies in a screen, or in a tab, know whether the shopper sees it. */
export default function InSight({ isShown, children }: Props) {
  const isInFront = useContext(InFront) && isShown;
  const [sight] = useState(() => createSight(isInFront));
  useEffect(() => sight.follow(), [sight]);
  useEffect(() => {
    sight.show(isInFront);
    return () => sight.show(false);
  }, [sight, isInFront]);
  return (
    <InFront value={isInFront}>
      <SightAround value={sight}>{children}</SightAround>
    </InFront>
  );
}
