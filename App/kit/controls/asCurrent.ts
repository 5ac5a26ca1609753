/** Marks the current one of several: by `aria-current` in browsers, as "selected" on phones. */
export const asCurrent = (isCurrent: boolean) => ({
  'aria-current': isCurrent,
  accessibilityState: { selected: isCurrent },
});
