import { NavigationContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import type { UnknownAction } from 'redux';
import { showToast } from '@/kit/toast/toasts';
import { useAppDispatch } from '@/store/hooks';
import type { Callback } from '@/store/storeRecord';

interface Outcome<Answer> {
  state: 'open' | 'sending' | 'done' | 'failed';
  failure: string | null;
  answer: Answer | null;
}

const open: Outcome<never> = { state: 'open', failure: null, answer: null };

/**
 * Sends what a part of the screen has to tell the back end, and holds what became of it. Whoever has
 * left the screen by then is told: why it has failed, or `done`.
 */
export function useWrite<Data, Answer>(
  request: (data: Data, callback: Callback<Answer>) => UnknownAction,
  done?: string,
) {
  const dispatch = useAppDispatch();
  const screen = useContext(NavigationContext);
  const [outcome, setOutcome] = useState<Outcome<Answer>>(open);
  const write = (data: Data, onEnd?: Callback<Answer>) => {
    setOutcome({ ...open, state: 'sending' });
    dispatch(
      request(data, (failure, answer) => {
        setOutcome({ state: failure === null ? 'done' : 'failed', failure, answer });
        const news = failure ?? done;
        if (news && screen && !screen.isFocused()) showToast(news);
        onEnd?.(failure, answer);
      }),
    );
  };
  return { ...outcome, write };
}
