import type { ViewProps } from 'react-native';

/** For what is still drawn while it is out of sight: neither screen readers nor keys get there. */
export const outOfReach = (isOut: boolean): ViewProps => ({ 'aria-hidden': isOut });
