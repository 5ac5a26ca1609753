import { type ComponentType, lazy } from 'react';
import { nextTry } from '@/http/nextTry';
import { network } from '@/platform/network';

/** These tries take over a minute. Those without a connection don't count. */
const TRIES = 5;

async function untilLoaded<Code>(load: () => Promise<Code>): Promise<Code> {
  for (let failures = 1; ; failures += network.isOnline() ? 1 : 0)
    try {
      return await load();
    } catch (error) {
      if (failures >= TRIES) throw error;
      await nextTry(failures);
    }
}

/**
 * A component that the app can do without. Its code is loaded when it is first rendered; if that
 * fails, nothing is shown in its place.
 */
export const lazyExtra = <Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
) => lazy(() => untilLoaded(load).catch(() => ({ default: (_: Props) => null })));
