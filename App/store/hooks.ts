import { useCallback, useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Action, Dispatch } from 'redux';
import { SightAround } from '@/http/sight';
import type { RootState } from './records';

export const useAppSelector = useSelector.withTypes<RootState>();

/** For a part that shows what others have asked for: it is loaded again with the part's screen. */
export function useFresh(...requests: Pick<Action<string>, 'type'>[]) {
  const { asked } = useContext(SightAround);
  useEffect(() => {
    for (const { type } of requests) asked.add(type);
  });
}

/** What a screen has asked for is loaded again when the shopper comes back to it. */
export function useAppDispatch(): Dispatch {
  const dispatch = useDispatch<Dispatch>();
  const { asked } = useContext(SightAround);
  return useCallback(
    <Asked extends Action>(action: Asked) => {
      asked.add(action.type);
      return dispatch(action);
    },
    [dispatch, asked],
  );
}

/** Loads what a page shows of the store. Gives why one of the records could not be had, or null. */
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
