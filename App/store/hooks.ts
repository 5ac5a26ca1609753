import { useCallback, useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Action, Dispatch } from 'redux';
import { ScreenFocusContext } from '@/http/screenFocus';
import type { RootState } from './records';

export const useAppSelector = useSelector.withTypes<RootState>();

/** Refetches records that other parts request, when the shopper returns here from another app. */
export function useRefetchOnAppReturn(...requests: Pick<Action<string>, 'type'>[]) {
  const { requestedTypes } = useContext(ScreenFocusContext);
  useEffect(() => {
    for (const { type } of requests) requestedTypes.add(type);
  });
}

/** What a screen requests with this is refetched when the shopper returns from another app. */
export function useAppDispatch(): Dispatch {
  const dispatch = useDispatch<Dispatch>();
  const { requestedTypes } = useContext(ScreenFocusContext);
  return useCallback(
    <Request extends Action>(action: Request) => {
      requestedTypes.add(action.type);
      return dispatch(action);
    },
    [dispatch, requestedTypes],
  );
}

/** Loads the records that a page shows. Resolves to why one of them couldn't be loaded, or null. */
export function useLoad() {
  const dispatch = useAppDispatch();
  return useCallback(
    async (...requests: Action[]) => {
      const load = (request: Action) =>
        new Promise<string | null>((callback) => dispatch({ ...request, callback }));
      const failures = await Promise.all(requests.map(load));
      return failures.find(Boolean) ?? null;
    },
    [dispatch],
  );
}
