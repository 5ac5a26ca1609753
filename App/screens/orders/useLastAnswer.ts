import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { createNewest } from '@/basics/newest';

/** Gives only the answer to the newest request, and only while the screen is in front. */
export function useLastAnswer() {
  const [newest] = useState(createNewest);
  const [isAsking, setIsAsking] = useState(false);

  // Leaving the screen drops the request.
  useFocusEffect(
    useCallback(
      () => () => {
        newest.forget();
        setIsAsking(false);
      },
      [newest],
    ),
  );

  const answerOf = async <Answer>(answer: Promise<Answer>) => {
    setIsAsking(true);
    const last = await newest.answer(answer);
    if (last) setIsAsking(false);
    return last;
  };
  return { isAsking, answerOf };
}
