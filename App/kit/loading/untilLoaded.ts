import { nextTry } from '@/http/nextTry';

/** Loads code, and tries again after each failure. */
export async function untilLoaded<Code>(
  load: () => Promise<Code>,
  tries = Number.POSITIVE_INFINITY,
): Promise<Code> {
  for (let failures = 1; ; failures += 1)
    try {
      return await load();
    } catch (error) {
      if (failures >= tries) throw error;
      await nextTry(failures);
    }
}
