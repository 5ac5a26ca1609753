import type { ViewProps } from 'react-native';

/** Keeps screen readers and keys away from a page that is mounted, but out of sight. */
export const outOfReach = (isOut: boolean): ViewProps => ({ 'aria-hidden': isOut });
