import { rest } from '@/kit/loading/firstScreen';

/** What loads the code of each screen that most shoppers open soon. */
export const likelyScreens: (() => Promise<unknown>)[] = [];

/** Loads the code of these screens, one after the other. */
export async function prepareScreens() {
  for (const load of likelyScreens.splice(0)) {
    await rest();
    await load().catch(() => {});
  }
}
