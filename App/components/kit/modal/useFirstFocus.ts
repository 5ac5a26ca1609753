import { useContext, useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { ModalQueue } from './modalQueue';

/**
 * Give it to the field that a screen begins with, in place of `autoFocus`: a modal that has led to
 * the screen still goes for a moment, and nothing behind it can be focused.
 */
export function useFirstFocus() {
  const field = useRef<TextInput>(null);
  const queue = useContext(ModalQueue);
  const [isFree, setIsFree] = useState(false);
  useEffect(() => {
    if (isFree) field.current?.focus();
    else return queue.take(() => setIsFree(true));
  }, [isFree, queue]);
  return field;
}
