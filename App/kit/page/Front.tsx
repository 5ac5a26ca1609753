import { type ReactNode, useContext, useEffect, useState } from 'react';
import { createSight, SightAround } from '@/http/sight';
import { IsOnTop } from '@/theme/SaidText';
import { Standing, useUppermost } from '../toast/surfaces';
import { InFront, useInFront } from './useInFront';

interface Props {
  isInFront: boolean;
  children: ReactNode;
}

/** Lets what lies in a screen, or in a tab, know whether that is in front. */
export default function Front({ isInFront: isFocused, children }: Props) {
  const isInFront = useInFront() && isFocused;
  // What a dialog covers is silent, too.
  const isUppermost = useUppermost() === useContext(Standing);
  const [sight] = useState(() => createSight(isInFront));
  useEffect(() => sight.follow(), [sight]);
  useEffect(() => {
    sight.setInFront(isInFront);
    return () => sight.setInFront(false);
  }, [sight, isInFront]);
  return (
    <InFront value={isInFront}>
      <SightAround value={sight}>
        <IsOnTop value={isInFront && isUppermost}>{children}</IsOnTop>
      </SightAround>
    </InFront>
  );
}
