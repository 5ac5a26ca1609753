const ALLOWED = 2;

/** How often the method of payment can still be changed, by how often it was; -1 forbids it. */
export const changesLeft = (changes: number | null | undefined): number =>
  changes === undefined || changes === -1 ? 0 : Math.max(0, ALLOWED - (changes ?? 0));
