import { useState } from 'react';
import { useInFront } from '../page/useInFront';

/**
 * For a dialog that a page opens by itself, as long as the data in the store is a reason to. Call
 * `close` when the change that the dialog offers has failed: it then stays closed, even if the data
 * is refetched, until the shopper comes back to the page or pulls it down (`allowAgain`).
 */
export function useClosedUntilReturn() {
  const isInFront = useInFront();
  const [isClosed, setIsClosed] = useState(false);
  if (isClosed && !isInFront) setIsClosed(false);
  return { isClosed, close: () => setIsClosed(true), allowAgain: () => setIsClosed(false) };
}

export type ClosedUntilReturn = ReturnType<typeof useClosedUntilReturn>;
