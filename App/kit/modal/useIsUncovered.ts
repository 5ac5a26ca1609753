import { useContext, useEffect, useState } from 'react';
import { useInFront } from '../page/useInFront';
import { ModalQueue } from './modalQueue';

/**
 * Whether the modal that led to a screen has gone, and the screen is in front. Before that its
 * fields can't have the focus, and on an iPhone the camera, opened over the modal, would close
 * together with it.
 */
export function useIsUncovered() {
  const queue = useContext(ModalQueue);
  const isInFront = useInFront();
  const [isFree, setIsFree] = useState(false);
  useEffect(() => {
    if (isInFront && !isFree) return queue.take(() => setIsFree(true));
  }, [isInFront, isFree, queue]);
  return isFree;
}
