import type { ApiResponse } from '@/types/api';
import { hasWords, notMadeBy, settling, tellDoubt } from './doubt';
import { nextTry } from './nextTry';
import { failedForNow, succeeded, unanswered } from './outcome';

interface Setting {
  /** Its last try has its answer, or the back end has had the time to end its work on it. */
  isCalm: Promise<unknown>;
  /** One of its tries may have been made unheard. */
  isLost: boolean;
  end: Promise<ApiResponse<never>>;
  /** The newer change that has taken its place. */
  next?: Setting;
}

/** Who has set each thing last, as long as that waits for its answer. */
const newest = new Map<string, Setting>();

/**
 * Sends what only sets values, such as a quantity or a heart, until it is answered: twice does no
 * harm. `send` gets the names of what nobody has set anew since. When nothing is left, the newer
 * change ends this one too, unless it is refused: then the older value counts again.
 */
export function setValues<Answer>(
  names: string[],
  send: (names: string[]) => Promise<ApiResponse<Answer>>,
): Promise<ApiResponse<Answer>> {
  const earlier = [...new Set(names.flatMap((name) => newest.get(name) ?? []))];

  async function attempt(left: string[], isFirst: boolean) {
    const response = await send(left);
    if (!failedForNow(response) || response.problem === 'NOT_BEGUN') return response;
    own.isLost = true;
    if (isFirst && !hasWords(response)) tellDoubt();
    await settling();
    return response;
  }

  async function untilAnswered(): Promise<ApiResponse<Answer>> {
    await own.isCalm;
    own.isLost = earlier.some(({ isLost }) => isLost);
    for (let tries = 1; ; tries += 1) {
      while (own.next && !names.some((name) => newest.get(name) === own)) {
        const newer = await own.next.end;
        if (succeeded(newer)) return newer;
        [own.next] = names.flatMap((name) => newest.get(name) ?? []);
        if (!own.next) for (const name of names) newest.set(name, own);
      }
      const tried = attempt(
        names.filter((name) => newest.get(name) === own),
        tries === 1,
      );
      own.isCalm = tried;
      const response = await tried;
      if (!failedForNow(response)) return response;
      if (hasWords(response) || !own.isLost) return notMadeBy(response);
      if (tries > 1) await nextTry(tries);
    }
  }

  const own: Setting = {
    isCalm: Promise.all(earlier.map(({ isCalm }) => isCalm)),
    isLost: false,
    end: Promise.resolve(unanswered),
  };
  for (const name of names) newest.set(name, own);
  for (const setting of earlier) setting.next = own;
  const end = untilAnswered().finally(() => {
    for (const name of names) if (newest.get(name) === own) newest.delete(name);
  });
  own.end = end as Promise<ApiResponse<never>>;
  return end;
}
