import { useContext, useRef } from 'react';
import type { UnknownAction } from 'redux';
import { LATE_MS } from '@/http/doubt';
import { failureOf } from '@/http/outcome';
import { customerVisit } from '@/http/visit';
import { ModalQueue } from '@/kit/modal/modalQueue';
import { useHere } from '@/kit/page/useHere';
import type { SureResponse } from '@/types/api';
import { useAppDispatch } from './hooks';
import type { Callback } from './storeRecord';
import { useCustomerState } from './useCustomerState';

interface Outcome<Answer> {
  state: 'open' | 'sending' | 'done' | 'failed';
  failure: string | null;
  answer: Answer | null;
}

const open: Outcome<never> = { state: 'open', failure: null, answer: null };

interface Options {
  /** It only sets a value. Where its answer is late the control is free again, and the rest goes on unseen. */
  isValue?: boolean;
}

/** Hears how a change has ended that goes past the store, unless its customer has signed out. */
async function follow<Answer>(change: Promise<SureResponse<Answer>>, callback: Callback<Answer>) {
  const isSameVisit = customerVisit.begin();
  const answer = await change;
  const failure = failureOf(answer);
  if (isSameVisit()) callback(failure, failure === null ? (answer.data?.data ?? null) : null);
}

/**
 * Sends a change that a part of a screen makes, and holds what became of it. `change` makes an action of the
 * store, or returns the answer itself where no record needs it. `onEnd` tells who has left the page; `next`
 * takes the page's next step after it.
 */
export function useChange<Data, Answer>(
  change: (data: Data, callback: Callback<Answer>) => UnknownAction | Promise<SureResponse<Answer>>,
  { isValue }: Options = {},
) {
  const dispatch = useAppDispatch();
  const { whenHere } = useHere();
  const modals = useContext(ModalQueue);
  const turn = useRef(0);
  const hasGoneOn = useRef(false);
  /** The shopper is busy with the next value already. */
  const goesOn = () => Boolean(isValue) && hasGoneOn.current;
  const [outcome, setOutcome] = useCustomerState<Outcome<Answer>>(open);
  const isSending = outcome.state === 'sending';
  const send = (data: Data, onEnd?: Callback<Answer>) => {
    // The button is busy, but the keyboard sends too.
    if (isSending) return;
    turn.current += 1;
    hasGoneOn.current = false;
    const own = turn.current;
    const isNewest = () => own === turn.current;
    setOutcome({ ...open, state: 'sending' });
    const late = isValue && setTimeout(() => isNewest() && setOutcome(open), LATE_MS);
    const end: Callback<Answer> = (failure, answer) => {
      if (late) clearTimeout(late);
      const state = failure !== null ? 'failed' : goesOn() ? 'open' : 'done';
      if (isNewest()) setOutcome({ state, failure, answer });
      // What follows a change follows once, though it was asked for again.
      if (isNewest() || failure !== null) onEnd?.(failure, answer);
    };
    const sent = change(data, end);
    if ('type' in sent) dispatch(sent);
    else follow(sent, end);
  };
  return {
    ...outcome,
    isSending,
    send,
    /** Once the shopper is on the page itself, unless they have gone on there: that would be lost. */
    next: (step: () => void) =>
      // A dialog also goes when another page comes over it.
      whenHere(() => modals.after(() => whenHere(() => goesOn() || step()))),
    /** Fails without being sent. */
    refuse: (failure: string) => {
      if (!isSending) setOutcome({ ...open, state: 'failed', failure });
    },
    /** The shopper goes on, as by typing: forgets why it has failed. What is on its way stays so. */
    forgive: () => {
      hasGoneOn.current = true;
      if (outcome.state === 'failed') setOutcome(open);
    },
  };
}
