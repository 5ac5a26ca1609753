import { useState } from 'react';
import { useInFront } from '../page/useInFront';

/**
 * For a dialog that a page opens by itself whenever its record calls for it. After the shopper's
 * answer has failed, the dialog rests, even if the record is refetched: until the page is opened
 * again, or `wake` is called because the shopper has pulled it.
 */
export function usePromptSnooze() {
  const isInFront = useInFront();
  const [isResting, setIsResting] = useState(false);
  if (isResting && !isInFront) setIsResting(false);
  return { isResting, rest: () => setIsResting(true), wake: () => setIsResting(false) };
}

export type PromptSnooze = ReturnType<typeof usePromptSnooze>;
