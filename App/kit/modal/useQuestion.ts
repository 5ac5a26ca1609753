import { useState } from 'react';
import { useInFront } from '../page/useInFront';

/**
 * For a question that a page asks by itself whenever its record calls for it. After an answer that
 * has failed it rests, however often the record is loaded again. It wakes when the page is opened
 * anew, and when the shopper has pulled it.
 */
export function useQuestion() {
  const isInFront = useInFront();
  const [isResting, setIsResting] = useState(false);
  if (isResting && !isInFront) setIsResting(false);
  return { isResting, rest: () => setIsResting(true), wake: () => setIsResting(false) };
}

export type Question = ReturnType<typeof useQuestion>;
