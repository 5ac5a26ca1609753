import { useEffect, useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { useIsUncovered } from './useIsUncovered';

/**
 * The `ref` of the field that a screen begins with, in place of `autoFocus`. It waits for the end
 * of the modal that led to the screen, and until the field's tab is selected.
 */
export function useFirstFocus() {
  const field = useRef<TextInputInstance>(null);
  const isUncovered = useIsUncovered();
  useEffect(() => {
    if (isUncovered) field.current?.focus();
  }, [isUncovered]);
  return field;
}
