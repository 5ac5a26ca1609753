import { runningTime } from '@/basics/clock';
import type { ApiResponse } from '@/types/api';
import { hasWords, notMadeBy, pause, tellDoubt } from './doubt';
import { onNextTry } from './nextTry';
import { changesOf, isSetting, keepNewest, type Setting, WORK_MS } from './openChanges';
import { failedForNow, succeeded } from './outcome';

/** What can't be set for so long isn't tried again. */
const PATIENCE_MS = 45_000;

/**
 * Sends what only sets values, such as a quantity or a heart, until it is answered: twice does no
 * harm. `send` gets the names of what nobody has set anew since. When nothing is left, the newer
 * change ends this one too, unless it is refused: then the older value counts again.
 */
export function setValues<Answer>(
  names: string[],
  send: (names: string[]) => Promise<ApiResponse<Answer>>,
): Promise<ApiResponse<Answer>> {
  const earlier = changesOf(names);
  const settings = earlier.filter(isSetting);
  /** The newer settings that have taken the place of this one. */
  const newer = new Map<string, Setting>();
  const left = () => names.filter((name) => !newer.has(name));
  /** When an answer to another value was lost last. */
  let othersLostAt = 0;
  let isTold = false;
  let goOn = () => {};

  const noteLost = (others: Iterable<Setting>) => {
    for (const { lostAt } of others)
      if (lostAt > own.lostAt) {
        othersLostAt = lostAt;
        own.lostAt = lostAt;
      }
  };

  /** Waits for the newer settings. What they could not set is left to this one again. */
  async function endOfNewer() {
    let end: ApiResponse | undefined;
    for (const [name, setting] of newer) {
      end = await setting.end;
      noteLost([setting]);
      if (!succeeded(end)) newer.delete(name);
    }
    return end as ApiResponse<Answer>;
  }

  async function untilAnswered(): Promise<ApiResponse<Answer>> {
    const begunAt = runningTime();
    let isLost = false;
    for (let tries = 1; ; tries += 1) {
      while (!left().length) {
        const end = await endOfNewer();
        if (!left().length) return end;
      }
      const asked = send(left());
      own.tried = asked;
      const response = await asked;
      if (!failedForNow(response)) return response;
      if (response.problem !== 'NOT_BEGUN') {
        isLost = true;
        own.lostAt = runningTime();
      }
      if (!isLost || hasWords(response) || runningTime() - begunAt > PATIENCE_MS)
        return notMadeBy(response);
      if (tries === 1 && !isTold) tellDoubt();
      await new Promise<void>((resolve) => {
        const stop = onNextTry(tries, resolve);
        goOn = () => {
          stop();
          resolve();
        };
      });
    }
  }

  /** Another value whose answer was lost may still come, and this one is then set once more. */
  async function haveLastWord(end: ApiResponse) {
    isTold = true;
    const wait = othersLostAt + WORK_MS - runningTime();
    if (wait < 0 || !succeeded(end)) return;
    await pause(wait);
    if (left().length) await untilAnswered();
  }

  const ready = Promise.all(
    earlier.map((change) => (isSetting(change) ? change.tried : change.isOver())),
  );
  const end = ready.then(() => {
    noteLost(settings);
    return untilAnswered();
  });
  const lastWord = end.then(haveLastWord).catch(() => {});
  const own: Setting = {
    end,
    tried: ready,
    lostAt: 0,
    async isOver() {
      await lastWord;
      await pause(own.lostAt + WORK_MS - runningTime());
      await Promise.all(settings.map(({ isOver }) => isOver()));
    },
    giveWay(name, setting) {
      newer.set(name, setting);
      goOn();
    },
  };
  for (const setting of settings) for (const name of names) setting.giveWay(name, own);
  keepNewest(names, own);
  return end;
}
