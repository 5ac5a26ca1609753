import { useEffect } from 'react';
import { say } from '@/platform/screenReader';
import { useInFront } from './useInFront';

/** Tells who listens which page has come to the front: phones say nothing of that. It draws nothing. */
export default function SaidName({ name = '' }: { name?: string }) {
  const isInFront = useInFront();
  useEffect(() => {
    if (isInFront && name) say(name);
  }, [isInFront, name]);
  return null;
}
