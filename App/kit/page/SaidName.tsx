import { useEffect } from 'react';
import { say } from '@/platform/screenReader';
import { useInFront } from './useInFront';

/** Has screen readers say the subject of a page whose bar doesn't name it. Renders nothing. */
export default function SaidName({ name = '' }: { name?: string }) {
  const isInFront = useInFront();
  useEffect(() => {
    if (isInFront && name) say(name);
  }, [isInFront, name]);
  return null;
}
