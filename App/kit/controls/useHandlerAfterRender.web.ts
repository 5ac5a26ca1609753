/** Browsers render what was typed before the next tap, and open windows only during that tap. */
export const useHandlerAfterRender = <Values extends unknown[]>(
  handler: (...values: Values) => void,
) => handler;
