import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Waits for the answer to a change of the list: call `wait` with the change. Requests that were
 * under way before don't count.
 */
export function useAnswer(isFetching: boolean, onAnswer: () => void) {
  const [step, setStep] = useState<'idle' | 'asked' | 'running'>('idle');
  const arrived = useEffectEvent(onAnswer);
  if (step === 'asked' && isFetching) setStep('running');
  const isAnswered = step === 'running' && !isFetching;

  useEffect(() => {
    if (!isAnswered) return;
    setStep('idle');
    arrived();
  }, [isAnswered]);

  return { isWaiting: step !== 'idle', wait: () => setStep('asked') };
}
