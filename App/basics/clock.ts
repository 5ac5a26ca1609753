const SECOND = 1000;

let shown = 0;
let lost = 0;

/**
 * The phone's clock for what the app measures while it runs. It goes on where it was when the
 * phone's is set back: what waits for its end would else wait for as much longer.
 */
export function runningTime(): number {
  const time = Date.now();
  if (time + lost < shown) lost = shown - time;
  shown = time + lost;
  return shown;
}

/** Whole seconds from one moment to a later one; 0 when it has passed or isn't known. */
export const secondsUntil = (goal: number, now: number): number =>
  Math.max(0, Math.ceil((goal - now) / SECOND)) || 0;

/**
 * Whether what began `span` milliseconds before its end still lasts. An end that lies further ahead
 * was set by a clock that has been put back since.
 */
export const isLasting = (end: number, span: number, now = Date.now()): boolean =>
  end > now && end - now <= span;

/** Hours, minutes and seconds, two digits each. */
export const clockDigits = (seconds: number): string[] =>
  [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60].map((part) =>
    String(part).padStart(2, '0'),
  );
