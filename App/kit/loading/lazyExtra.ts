import { type ComponentType, lazy } from 'react';
import { untilLoaded } from './untilLoaded';

/** These tries take over a minute, or less if the connection returns before. */
const TRIES = 5;

/**
 * A component that the app can do without. Its code is loaded when it is first rendered; if that
 * fails, nothing is shown in its place.
 */
export const lazyExtra = <Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
) => lazy(() => untilLoaded(load, TRIES).catch(() => ({ default: (_: Props) => null })));
