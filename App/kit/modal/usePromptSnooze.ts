import { useState } from 'react';
import { useInFront } from '../page/useInFront';

/**
 * For a dialog that a page opens by itself, as long as the data in the store is a reason to. Call
 * `rest` when the change that the dialog offers has failed: it then stays closed, even if the data
 * is refetched, until the shopper comes back to the page or pulls it down (`wake`).
 */
export function usePromptSnooze() {
  const isInFront = useInFront();
  const [isResting, setIsResting] = useState(false);
  if (isResting && !isInFront) setIsResting(false);
  return { isResting, rest: () => setIsResting(true), wake: () => setIsResting(false) };
}

export type PromptSnooze = ReturnType<typeof usePromptSnooze>;
