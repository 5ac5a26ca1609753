/** Marks the current one of several: browsers know `aria-current`, phones know what is selected. */
export const asCurrent = (isCurrent: boolean) => ({
  'aria-current': isCurrent,
  accessibilityState: { selected: isCurrent },
});
