import { useEffect, useEffectEvent, useState } from 'react';
import { connection } from '@/library/http/connection';
import type { RequestDefinition } from '@/library/http/define';
import { succeeded } from '@/library/http/outcome';
import { serverTime } from '@/library/http/serverTime';
import { useRequest } from '@/library/http/useRequest';
import { usePagePull } from './sectionPlace';

interface Options {
  /** Each pull loads the section anew. */
  isPulled?: boolean;
}

/**
 * Asks once for the data of a section, always with the first values. It asks again when the shopper
 * pulls the page down before the data is there, and when a lost connection is back.
 */
export function useSectionData<Values extends unknown[], Answer>(
  definition: RequestDefinition<Values, Answer>,
  values: Values,
  { isPulled = false }: Options = {},
) {
  const { ask, data, error } = useRequest(definition);
  const [isLoading, setIsLoading] = useState(true);
  const [answeredAt, setAnsweredAt] = useState(0);
  const load = async () => {
    const response = await ask(...values);
    if (succeeded(response)) setAnsweredAt(serverTime(response.headers));
    setIsLoading(false);
  };

  const loadFirst = useEffectEvent((_: typeof ask) => load());
  useEffect(() => {
    loadFirst(ask);
  }, [ask]);

  const hasFailed = Boolean(error);
  const loadAgain = useEffectEvent(load);
  useEffect(() => {
    if (hasFailed) return connection.onReturn(() => loadAgain());
  }, [hasFailed]);
  usePagePull(() => {
    if (hasFailed || isLoading || isPulled) load();
  });

  return {
    data,
    error,
    ask,
    /** The first answer is still to come. */
    isLoading,
    /** The server's clock when it gave the data. */
    answeredAt,
    reload: load,
  };
}
