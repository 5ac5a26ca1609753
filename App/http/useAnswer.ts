import { useCallback, useEffect, useState } from 'react';
import { isSame } from '@/basics/isSame';
import type { RequestDefinition } from './define';
import { failureOf } from './outcome';
import { useRequest } from './useRequest';

/**
 * Asks at once for what a screen shows, and anew for other values: `<Answer {...terms}>` shows what comes
 * of it. As long as a value is undefined there is nothing to ask for.
 */
export function useAnswer<Values extends unknown[], Answer>(
  definition: RequestDefinition<Values, Answer>,
  ...values: { [Place in keyof Values]: Values[Place] | undefined }
) {
  const { ask, ...asked } = useRequest(definition);
  const [question, setQuestion] = useState(values);
  if (!isSame(question, values)) setQuestion(values);
  const refresh = useCallback(
    async () =>
      question.includes(undefined) ? null : failureOf(await ask(...(question as Values))),
    [ask, question],
  );
  useEffect(() => {
    refresh();
  }, [refresh]);
  return { ...asked, refresh, onRetry: refresh };
}
