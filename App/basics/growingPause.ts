const FIRST = 5000;
const LONGEST = 300_000;

/** Differs from phone to phone: a service that returns isn't asked by all of them at once. */
const jitter = 0.75 + Math.random() / 2;

/** How long to wait after so many failures, in milliseconds. */
export const growingPause = (failures: number) =>
  Math.min(FIRST * 2 ** (failures - 1), LONGEST) * jitter;
