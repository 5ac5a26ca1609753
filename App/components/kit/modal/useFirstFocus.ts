import { useContext, useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { ModalQueue } from './modalQueue';
import { useInFront } from './useInFront';

/**
 * Give it to the field that a screen begins with, in place of `autoFocus`: a modal that has led to
 * the screen still goes for a moment, and nothing behind it can be focused. In a tab that is only
 * being drawn in, the field waits as well.
 */
export function useFirstFocus() {
  const field = useRef<TextInput>(null);
  const queue = useContext(ModalQueue);
  const [isFree, setIsFree] = useState(false);
  const isInFront = useInFront();
  useEffect(() => {
    if (isInFront && !isFree) return queue.take(() => setIsFree(true));
  }, [isInFront, isFree, queue]);
  useEffect(() => {
    if (isFree) field.current?.focus();
  }, [isFree]);
  return field;
}
