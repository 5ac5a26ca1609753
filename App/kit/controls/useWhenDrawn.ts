import { useLayoutEffect, useReducer, useRef } from 'react';

/**
 * A phone that is late tells of several things at once, and draws only after them: of the last letters of a form
 * and the tap on its button, or of both taps of an unsteady finger. The answer waits for that drawing: it knows
 * what was typed, and comes once.
 */
export function useWhenDrawn<Values extends unknown[]>(answer: (...values: Values) => void) {
  const asked = useRef<Values>(undefined);
  const [, draw] = useReducer((times: number) => times + 1, 0);
  useLayoutEffect(() => {
    const values = asked.current;
    asked.current = undefined;
    if (values) answer(...values);
  });
  return (...values: Values) => {
    if (!asked.current) asked.current = values;
    draw();
  };
}
