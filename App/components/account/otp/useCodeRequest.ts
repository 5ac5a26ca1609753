import { useMemo, useRef, useState } from 'react';
import type { Action } from 'redux';
import { useAppDispatch } from '@/store/hooks';
import type { Callback } from '@/store/storeRecord';

/** Requests a one-time code. The answer counts only while the shopper waits for it. */
export function useCodeRequest() {
  const dispatch = useAppDispatch();
  const [isAsking, setIsAsking] = useState(false);
  const turn = useRef(0);
  const actions = useMemo(() => {
    const begin = (isWaiting: boolean) => {
      turn.current += 1;
      setIsAsking(isWaiting);
      return turn.current;
    };
    return {
      async ask(
        request: (callback: Callback) => Action | Promise<Action>,
        onAnswer: (failure: string | null) => void,
      ) {
        const ownTurn = begin(true);
        const action = await request((failure) => {
          if (ownTurn !== turn.current) return;
          setIsAsking(false);
          onAnswer(failure);
        });
        if (ownTurn === turn.current) dispatch(action);
      },
      /** The shopper no longer waits: the answer is ignored. */
      forget: () => {
        begin(false);
      },
    };
  }, [dispatch]);
  return { isAsking, ...actions };
}
