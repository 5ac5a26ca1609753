import { useEffect, useEffectEvent } from 'react';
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
  const refresh = async () => failureOf(await ask(...(values as Values)));
  const isKnown = !values.includes(undefined);
  const question = JSON.stringify(values);
  const start = useEffectEvent((_: string) => {
    if (isKnown) refresh();
  });
  useEffect(() => start(question), [question]);
  return { ...asked, refresh, onRetry: refresh };
}
