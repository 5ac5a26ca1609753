import { useMemo, useRef, useState } from 'react';
import type { Action } from 'redux';
import { useAppDispatch } from '@/store/hooks';
import OtpActions from '@/store/otp';
import type { Callback } from '@/store/storeRecord';

/** Requests a one-time code. The answer counts only while the shopper waits for it. */
export function useCodeRequest() {
  const dispatch = useAppDispatch();
  const [isSending, setIsSending] = useState(false);
  const newestNumber = useRef(0);
  const actions = useMemo(() => {
    /** From now on, answers to earlier requests are ignored. Returns the next one's number. */
    const outdateRequests = (isWaiting: boolean) => {
      newestNumber.current += 1;
      setIsSending(isWaiting);
      return newestNumber.current;
    };
    return {
      async ask(
        request: (callback: Callback) => Action | Promise<Action>,
        onAnswer: (failure: string | null) => void,
      ) {
        const ownNumber = outdateRequests(true);
        const action = await request((failure) => {
          if (ownNumber !== newestNumber.current) return;
          setIsSending(false);
          // The caller shows the failure. In the store, a code's page below would show it, too.
          if (failure !== null) dispatch(OtpActions.otpResetStatus());
          onAnswer(failure);
        });
        if (ownNumber === newestNumber.current) dispatch(action);
      },
      /** The shopper no longer waits: the answer is ignored. */
      forget: () => {
        outdateRequests(false);
      },
    };
  }, [dispatch]);
  return { isSending, ...actions };
}
