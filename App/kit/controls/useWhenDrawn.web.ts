/** Browsers draw what was typed before they tell of the next tap, and open windows only while they do. */
export const useWhenDrawn = <Values extends unknown[]>(answer: (...values: Values) => void) =>
  answer;
