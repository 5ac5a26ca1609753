import { useEffect, useEffectEvent, useState } from 'react';
import type { RequestDefinition } from '@/http/define';
import { useRequest } from '@/http/useRequest';
import { usePagePull } from './sectionEvents';

interface Options {
  /** Each pull loads the section anew. */
  isPulled?: boolean;
}

/**
 * Requests the data of a section once. It repeats the request when the shopper pulls the page down
 * before the data is there, and by itself after a failure that may pass.
 */
export function useSectionData<Values extends unknown[], Answer>(
  definition: RequestDefinition<Values, Answer>,
  values: Values,
  { isPulled = false }: Options = {},
) {
  const { ask, data, answeredAt, error, fetching } = useRequest(definition, {
    isRetried: true,
  });
  const [isLoading, setIsLoading] = useState(true);
  const load = async (newValues = values) => {
    await ask(...newValues);
    setIsLoading(false);
  };

  const loadFirst = useEffectEvent((_: typeof ask) => load());
  useEffect(() => {
    loadFirst(ask);
  }, [ask]);

  usePagePull(() => {
    if (error || isLoading || isPulled) load();
  });

  return {
    data,
    answeredAt,
    error,
    fetching,
    ask: (...newValues: Values) => load(newValues),
    /** The first answer is still to come. */
    isLoading,
    refresh: () => load(),
  };
}
