const ALLOWED = 2;

/** How many changes of the payment method are left. `changes` is -1 where none is allowed. */
export const changesLeft = (changes: number | null | undefined): number =>
  changes === undefined || changes === -1 ? 0 : Math.max(0, ALLOWED - (changes ?? 0));
