import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { SnackbarRef } from './Snackbar';

/** While `failure` is set, the page's message bar shows it and offers another try. */
export function useRetryOffer(
  snackbar: RefObject<SnackbarRef | null>,
  failure: string | null,
  retry: () => void,
) {
  const offer = useEffectEvent((text: string) =>
    snackbar.current?.callWithAction(text, 'Coba Lagi', retry, 0),
  );
  const end = useEffectEvent(() => snackbar.current?.close(1));
  useEffect(() => {
    if (!failure) return;
    offer(failure);
    return () => end();
  }, [failure]);
}
