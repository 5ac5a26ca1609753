import { useCallback, useContext } from 'react';
import { runningTime } from '@/basics/clock';
import { PageRest } from '../page/pageMemory';

/**
 * Tells how far the server's clock, which showed `at` when it answered, is ahead of the phone's. A page
 * that has rested may have that answer for long.
 */
export function useServerLead() {
  const { memory } = useContext(PageRest);
  return useCallback(
    (at: number): number => {
      const lead = () => at - runningTime();
      return memory?.find(`lead of ${at}`, lead) ?? lead();
    },
    [memory],
  );
}
