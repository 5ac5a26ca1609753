import type { UnknownAction } from 'redux';
import { useAppDispatch } from '@/store/hooks';
import type { Callback } from '@/store/storeRecord';
import { useCustomerState } from '@/store/useCustomerState';

interface Outcome<Answer> {
  state: 'open' | 'sending' | 'done' | 'failed';
  failure: string | null;
  answer: Answer | null;
}

const open: Outcome<never> = { state: 'open', failure: null, answer: null };

/** Sends what a part of the screen has to tell the back end, and holds what became of it. */
export function useWrite<Data, Answer>(
  request: (data: Data, callback: Callback<Answer>) => UnknownAction,
) {
  const dispatch = useAppDispatch();
  const [outcome, setOutcome] = useCustomerState<Outcome<Answer>>(open);
  const write = (data: Data, onEnd?: Callback<Answer>) => {
    setOutcome({ ...open, state: 'sending' });
    dispatch(
      request(data, (failure, answer) => {
        setOutcome({ state: failure === null ? 'done' : 'failed', failure, answer });
        onEnd?.(failure, answer);
      }),
    );
  };
  return { ...outcome, write };
}
