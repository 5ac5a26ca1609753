import { useLayoutEffect, useReducer, useRef } from 'react';

/**
 * A slow phone reports several events at once, and renders only after them: the last letters of a
 * form and the tap on its button, or both halves of a double tap. So `handler` runs after that
 * render: it knows what was typed, and runs once.
 */
export function useHandlerAfterRender<Values extends unknown[]>(
  handler: (...values: Values) => void,
) {
  const pendingValues = useRef<Values>(undefined);
  const [, render] = useReducer((times: number) => times + 1, 0);
  useLayoutEffect(() => {
    const values = pendingValues.current;
    pendingValues.current = undefined;
    if (values) handler(...values);
  });
  return (...values: Values) => {
    if (!pendingValues.current) pendingValues.current = values;
    render();
  };
}
