import { runningTime } from '@/basics/clock';
import { waitFor } from '@/basics/turns';
import type { ApiResponse } from '@/types/api';
import { hasWords, notMadeBy, pause, tellDoubt } from './doubt';
import { nextTry } from './nextTry';
import { changesOf, isSetting, keepNewest, LATE_MS, type Setting, WORK_MS } from './openChanges';
import { failedForNow, succeeded } from './outcome';

/** What can't be set for so long isn't tried again. */
const PATIENCE_MS = 45_000;

/**
 * Sends what only sets values, such as a quantity or a heart, until it is answered: twice does no
 * harm. `send` gets the names of what nobody has set anew since. When nothing is left, the newer
 * change ends this one too, unless it fails: then the older value counts again.
 */
export function setValues<Answer>(
  names: string[],
  send: (names: string[]) => Promise<ApiResponse<Answer>>,
): Promise<ApiResponse<Answer>> {
  const earlier = changesOf(names);
  const older = earlier.filter(isSetting);
  /** The settings that have taken the place of this one. */
  const newer = new Map<string, Setting>();
  const left = () => names.filter((name) => !newer.has(name));
  let goOn = () => {};
  const isOvertaken = () =>
    new Promise<undefined>((resolve) => {
      goOn = () => resolve(undefined);
      if (!left().length) goOn();
    });

  let tried: Promise<unknown> = Promise.resolve();
  let sentAt = 0;
  let mayBeMade = false;
  /** Until then the back end may still set another value, unheard. */
  let othersUntil = 0;
  let isTold = false;

  /** The end of the newer settings. What they could not set is left to this one again. */
  async function endOfNewer() {
    let end: ApiResponse | undefined;
    for (const [name, setting] of newer) {
      end = await setting.end;
      if (succeeded(end)) continue;
      othersUntil = Math.max(othersUntil, setting.until);
      newer.delete(name);
    }
    return end as ApiResponse<Answer>;
  }

  async function attempt() {
    sentAt = runningTime();
    const response = await send(left());
    const isLost = failedForNow(response) && response.problem !== 'NOT_BEGUN';
    mayBeMade ||= isLost;
    own.until = Math.max(own.until, runningTime() + (isLost ? WORK_MS : 0));
    return response;
  }

  async function untilAnswered(): Promise<ApiResponse<Answer>> {
    const begunAt = runningTime();
    for (let tries = 1; ; tries += 1) {
      while (!left().length) {
        const end = await endOfNewer();
        if (!left().length) return end;
      }
      const asked = attempt();
      tried = asked.catch(() => {});
      own.isFree = waitFor(tried, LATE_MS);
      const response = await Promise.race([asked, isOvertaken()]);
      if (!response) {
        mayBeMade = true;
        continue;
      }
      if (!failedForNow(response)) return response;
      if (!mayBeMade || hasWords(response) || runningTime() - begunAt > PATIENCE_MS)
        return notMadeBy(response);
      if (tries === 1 && !isTold) tellDoubt();
      await Promise.race([nextTry(tries), isOvertaken()]);
    }
  }

  /** Where another value may have come after this one, this one is set once more. */
  async function haveLastWord(end: ApiResponse) {
    isTold = true;
    await Promise.all(older.map(({ isOver }) => isOver()));
    othersUntil = Math.max(othersUntil, ...older.splice(0).map(({ until }) => until));
    own.until = Math.max(own.until, othersUntil);
    if (othersUntil <= sentAt || !succeeded(end)) return;
    await pause(othersUntil - runningTime());
    if (left().length) await untilAnswered();
  }

  const ready = Promise.all(
    earlier.map((change) => (isSetting(change) ? change.isFree : change.isOver())),
  );
  const end = ready.then(untilAnswered);
  const lastWord = end.then(haveLastWord).catch(() => {});
  const own: Setting = {
    end,
    isFree: ready,
    until: 0,
    async isOver() {
      await lastWord;
      await tried;
      if (own.until > runningTime()) await pause(own.until - runningTime());
    },
    giveWay(name, setting) {
      if (!newer.has(name)) newer.set(name, setting);
      if (!left().length) goOn();
    },
  };
  for (const setting of older) for (const name of names) setting.giveWay(name, own);
  keepNewest(names, own);
  return end;
}
