import { type ComponentType, lazy } from 'react';
import { untilLoaded } from './untilLoaded';

/** Over a minute, unless the connection has returned before. */
const TRIES = 5;

/**
 * A part whose code is loaded when it is due, and which the app can do without: when its code
 * can't be had, nothing shows in its place.
 */
export const lazyExtra = <Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
) => lazy(() => untilLoaded(load, TRIES).catch(() => ({ default: (_: Props) => null })));
