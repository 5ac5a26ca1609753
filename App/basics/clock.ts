const SECOND = 1000;

let latestTime = 0;
let setBack = 0;

/**
 * The time for pauses that the app measures while it runs. It never goes back: after the phone's
 * clock was set back, a pause would otherwise last that much longer.
 */
export function monotonicNow(): number {
  const time = Date.now();
  if (time + setBack < latestTime) setBack = latestTime - time;
  latestTime = time + setBack;
  return latestTime;
}

export const pause = (ms: number) =>
  new Promise<void>((resolve) => {
    setTimeout(resolve, Math.max(0, ms));
  });

/** Whole seconds from one moment to a later one; 0 when it has passed or isn't known. */
export const secondsUntil = (goal: number, now: number): number =>
  Math.max(0, Math.ceil((goal - now) / SECOND)) || 0;

/**
 * Whether something that lasts `span` milliseconds has not reached its `end` yet. An end that lies
 * further ahead was set by a clock that has been put back since.
 */
export const isUnexpired = (end: number, span: number, now = Date.now()): boolean =>
  end > now && end - now <= span;

/** Hours, minutes and seconds, two digits each. */
export const clockDigits = (seconds: number): string[] =>
  [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60].map((part) =>
    String(part).padStart(2, '0'),
  );
