import { useCallback, useEffect, useState } from 'react';
import { isSame } from '@/basics/isSame';
import type { RequestDefinition } from './define';
import { failureOf } from './outcome';
import { useRequest } from './useRequest';

/**
 * Sends a request when the screen opens, and again when its values change; `<Answer {...result}>`
 * shows the result. While a value is undefined, nothing is requested.
 */
export function useAnswer<Values extends unknown[], Answer>(
  definition: RequestDefinition<Values, Answer>,
  ...values: { [Index in keyof Values]: Values[Index] | undefined }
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
