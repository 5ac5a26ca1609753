import { type ComponentType, lazy } from 'react';

/**
 * A part whose code is loaded when it is due, and which the app can do without: when its code
 * can't be had, nothing shows in its place.
 */
export const lazyExtra = <Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
) => lazy(() => load().catch(() => ({ default: (_: Props) => null })));
