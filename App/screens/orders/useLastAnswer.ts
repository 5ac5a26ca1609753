import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { createNewest } from '@/library/http/newest';

/** Waits for the answer to the last question of a form, as long as its screen stays in front. */
export function useLastAnswer() {
  const [newest] = useState(createNewest);
  const [isAsking, setIsAsking] = useState(false);

  // A shopper who has gone elsewhere no longer waits.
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
