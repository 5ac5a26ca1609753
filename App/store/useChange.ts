import type { UnknownAction } from 'redux';
import { useAppDispatch } from './hooks';
import type { Callback } from './storeRecord';
import { useCustomerState } from './useCustomerState';

interface Outcome<Answer> {
  state: 'open' | 'sending' | 'done' | 'failed';
  failure: string | null;
  answer: Answer | null;
}

const open: Outcome<never> = { state: 'open', failure: null, answer: null };

/**
 * Sends a change that a part of a screen makes, and holds what became of it. `onEnd` tells who has
 * left the page, or takes the next step.
 */
export function useChange<Data, Answer>(
  request: (data: Data, callback: Callback<Answer>) => UnknownAction,
) {
  const dispatch = useAppDispatch();
  const [outcome, setOutcome] = useCustomerState<Outcome<Answer>>(open);
  const isSending = outcome.state === 'sending';
  const send = (data: Data, onEnd?: Callback<Answer>) => {
    // The button is busy, but the keyboard sends too.
    if (isSending) return;
    setOutcome({ ...open, state: 'sending' });
    dispatch(
      request(data, (failure, answer) => {
        setOutcome({ state: failure === null ? 'done' : 'failed', failure, answer });
        onEnd?.(failure, answer);
      }),
    );
  };
  return {
    ...outcome,
    isSending,
    send,
    /** Fails without being sent. */
    refuse: (failure: string) => {
      if (!isSending) setOutcome({ ...open, state: 'failed', failure });
    },
    /** Forgets why it has failed, as when the shopper types on. What is on its way stays so. */
    forgive: () => {
      if (outcome.state === 'failed') setOutcome(open);
    },
  };
}
