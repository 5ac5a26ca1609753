import { useCallback, useEffect, useState } from 'react';
import { isSame } from '@/basics/isSame';
import type { RequestDefinition } from './define';
import { failureOf } from './outcome';
import { useRequest } from './useRequest';

/**
 * Loads at once what a screen shows, and again for other values; `<Answer {...result}>` shows what
 * comes of it. While a value is undefined, nothing is requested.
 */
export function useAnswer<Values extends unknown[], Answer>(
  definition: RequestDefinition<Values, Answer>,
  ...values: { [Place in keyof Values]: Values[Place] | undefined }
) {
  const { ask, ...requestState } = useRequest(definition);
  const [lastValues, setLastValues] = useState(values);
  if (!isSame(lastValues, values)) setLastValues(values);
  const refresh = useCallback(
    async () =>
      lastValues.includes(undefined) ? null : failureOf(await ask(...(lastValues as Values))),
    [ask, lastValues],
  );
  useEffect(() => {
    refresh();
  }, [refresh]);
  return { ...requestState, refresh, onRetry: refresh };
}
