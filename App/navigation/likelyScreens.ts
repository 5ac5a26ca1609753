import { whenIdle } from '@/kit/loading/firstScreen';

/** The functions that load the code of the screens that most shoppers open soon. */
export const likelyScreens: (() => Promise<unknown>)[] = [];

/** Loads the code of these screens, one after the other. */
export async function prepareScreens() {
  for (const load of likelyScreens.splice(0)) {
    await whenIdle();
    await load().catch(() => {});
  }
}
