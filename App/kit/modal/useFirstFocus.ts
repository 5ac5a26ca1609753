import { useContext, useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { ModalQueue } from './modalQueue';
import { useInFront } from './useInFront';

/**
 * The `ref` of the field that a screen begins with, in place of `autoFocus`. It waits until the
 * modal that led to the screen has closed, since nothing behind a modal can have the focus, and
 * until the field's tab is selected.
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
