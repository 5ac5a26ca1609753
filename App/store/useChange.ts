import { useContext, useRef } from 'react';
import type { UnknownAction } from 'redux';
import { customerSession } from '@/http/customerSession';
import { LATE_MS } from '@/http/lostAnswers';
import { failureOf } from '@/http/outcome';
import { ModalQueue } from '@/kit/modal/modalQueue';
import { useHere } from '@/kit/page/useHere';
import type { SureResponse } from '@/types/api';
import { useAppDispatch } from './hooks';
import type { Callback } from './storeRecord';
import { useCustomerState } from './useCustomerState';

interface Outcome<Answer> {
  state: 'idle' | 'sending' | 'done' | 'failed';
  failure: string | null;
  answer: Answer | null;
}

const idleOutcome: Outcome<never> = { state: 'idle', failure: null, answer: null };

interface Options {
  /** The change only sets a value: once its answer is late, the control is free again. */
  isIdempotent?: boolean;
}

/** Calls back when a change that is no action has ended, unless its customer has signed out. */
async function follow<Answer>(change: Promise<SureResponse<Answer>>, callback: Callback<Answer>) {
  const isSameSession = customerSession.createCheck();
  const answer = await change;
  const failure = failureOf(answer);
  if (isSameSession()) callback(failure, failure === null ? (answer.data?.data ?? null) : null);
}

/**
 * Sends a change that a part of a screen makes, and holds its outcome. `change` makes an action of
 * the store, or returns the answer itself where no record needs it. `onEnd` is called wherever the
 * shopper is by then; `next` takes the page's next step once they are on the page.
 */
export function useChange<Data, Answer>(
  change: (data: Data, callback: Callback<Answer>) => UnknownAction | Promise<SureResponse<Answer>>,
  { isIdempotent }: Options = {},
) {
  const dispatch = useAppDispatch();
  const { whenHere } = useHere();
  const modals = useContext(ModalQueue);
  const sendCount = useRef(0);
  const hasNewInput = useRef(false);
  /** The shopper is already entering the next value. */
  const hasNextValue = () => Boolean(isIdempotent) && hasNewInput.current;
  const [outcome, setOutcome] = useCustomerState<Outcome<Answer>>(idleOutcome);
  const isSending = outcome.state === 'sending';
  const send = (data: Data, onEnd?: Callback<Answer>) => {
    // The button is disabled meanwhile, but the keyboard's submit key isn't.
    if (isSending) return;
    sendCount.current += 1;
    hasNewInput.current = false;
    const sendNumber = sendCount.current;
    const isNewest = () => sendNumber === sendCount.current;
    setOutcome({ ...idleOutcome, state: 'sending' });
    const lateTimer =
      isIdempotent && setTimeout(() => isNewest() && setOutcome(idleOutcome), LATE_MS);
    const end: Callback<Answer> = (failure, answer) => {
      if (lateTimer) clearTimeout(lateTimer);
      const state = failure !== null ? 'failed' : hasNextValue() ? 'idle' : 'done';
      if (isNewest()) setOutcome({ state, failure, answer });
      // Of a change that was sent twice, only the newer success is reported.
      if (isNewest() || failure !== null) onEnd?.(failure, answer);
    };
    const sentChange = change(data, end);
    if ('type' in sentChange) dispatch(sentChange);
    else follow(sentChange, end);
  };
  return {
    ...outcome,
    isSending,
    send,
    /** Takes the step once the shopper is on the page itself, unless newer input would be lost. */
    next: (step: () => void) =>
      // A dialog also closes when another page comes over it.
      whenHere(() => modals.after(() => whenHere(() => hasNextValue() || step()))),
    /** Shows a failure without sending the change. */
    refuse: (failure: string) => {
      if (!isSending) setOutcome({ ...idleOutcome, state: 'failed', failure });
    },
    /** Call this on each new input: clears the failure. A change that is being sent continues. */
    clearFailure: () => {
      hasNewInput.current = true;
      if (outcome.state === 'failed') setOutcome(idleOutcome);
    },
  };
}
