import { useEffect } from 'react';
import { say } from '@/platform/screenReader';
import { useInFront } from './useInFront';

/** Tells who listens what a page is about whose bar doesn't name it. It draws nothing. */
export default function SaidName({ name = '' }: { name?: string }) {
  const isInFront = useInFront();
  useEffect(() => {
    if (isInFront && name) say(name);
  }, [isInFront, name]);
  return null;
}
