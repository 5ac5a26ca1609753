const SECOND = 1000;

/** Whole seconds from one moment to a later one; 0 when it has passed or isn't known. */
export const secondsUntil = (goal: number, now: number): number =>
  Math.max(0, Math.ceil((goal - now) / SECOND)) || 0;

/** Hours, minutes and seconds, two digits each. */
export const clockDigits = (seconds: number): string[] =>
  [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60].map((part) =>
    String(part).padStart(2, '0'),
  );
