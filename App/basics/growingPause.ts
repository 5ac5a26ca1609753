const FIRST_MS = 5000;
const LONGEST_MS = 300_000;

/** Random, so that not all phones send their requests at once when a service is back. */
const jitter = 0.75 + Math.random() / 2;

/** How long to wait before the next try, in milliseconds; longer with each failure. */
export const growingPause = (failures: number) =>
  Math.min(FIRST_MS * 2 ** (failures - 1), LONGEST_MS) * jitter;
