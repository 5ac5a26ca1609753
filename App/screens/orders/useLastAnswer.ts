import { useState } from 'react';
import { createNewest } from '@/basics/newest';
import { useEachVisit } from '@/kit/page/useEachVisit';

/** Gives only the answer to the newest request, and only while the screen is in front. */
export function useLastAnswer() {
  const [newest] = useState(createNewest);
  const [isAsking, setIsAsking] = useState(false);

  // Leaving the screen drops the request.
  useEachVisit(() => () => {
    newest.forget();
    setIsAsking(false);
  });

  const answerOf = async <Answer>(answer: Promise<Answer>) => {
    setIsAsking(true);
    const last = await newest.answer(answer);
    if (last) setIsAsking(false);
    return last;
  };
  return { isAsking, answerOf };
}
