const ALLOWED = 2;

/**
 * How many more times the payment method can be changed. `changes` counts those so far, `null` for
 * none. The back end sends -1, or leaves the field out, where no change is allowed.
 */
export const changesLeft = (changes: number | null | undefined): number =>
  changes === undefined || changes === -1 ? 0 : Math.max(0, ALLOWED - (changes ?? 0));
