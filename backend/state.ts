import type { Cart } from '@/types/cart';

/** A customer's sign-in: the token that the app sends, and who it belongs to. */
type Sessions = Record<string, number>;

/**
 * Everything the sample back end remembers. It is one JSON tree, so that a test can read and patch
 * it; each area keeps its own branch.
 */
export const createState = (_now: Date) => ({
  sessions: {} as Sessions,
  carts: {} as Record<string, Cart>,
});

export type SampleState = ReturnType<typeof createState>;
