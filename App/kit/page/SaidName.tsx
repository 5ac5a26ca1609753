import { useEffect } from 'react';
import { say } from '@/platform/screenReader';
import { useInFront } from './useInFront';

/** Makes screen readers announce the subject of a page whose header doesn't name it. */
export default function SaidName({ name = '' }: { name?: string }) {
  const isInFront = useInFront();
  useEffect(() => {
    if (isInFront && name) say(name);
  }, [isInFront, name]);
  return null;
}
