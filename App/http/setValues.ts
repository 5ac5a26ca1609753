import { runningTime } from '@/basics/clock';
import { waitFor } from '@/basics/turns';
import type { ApiResponse } from '@/types/api';
import { hasWords, notMadeBy, pause, tellDoubt } from './doubt';
import { nextTry } from './nextTry';
import { changesOf, isSetting, keepNewest, LATE_MS, type Setting, WORK_MS } from './openChanges';
import { failedForNow, succeeded } from './outcome';

/** What can't be set for so long isn't tried again. */
const PATIENCE_MS = 45_000;

/** The answer to a request, and one pause for all that was sent with it. */
interface Sent<Answer> {
  response: ApiResponse<Answer>;
  tryAgain: (tries: number, isTold: boolean) => Promise<void>;
}

/**
 * Sets one thing, until it is answered. A newer value takes its place and ends this one too, unless it
 * fails: then the older value counts again.
 */
function setValue<Answer>(
  name: string,
  send: () => Promise<Sent<Answer>>,
): Promise<ApiResponse<Answer>> {
  const [earlier] = changesOf([name]);
  const older = earlier && isSetting(earlier) ? earlier : undefined;
  let newer: Setting | undefined;
  let goOn = () => {};
  const isOvertaken = () =>
    new Promise<undefined>((resolve) => {
      goOn = () => resolve(undefined);
      if (newer) goOn();
    });

  let tried: Promise<unknown> = Promise.resolve();
  let sentAt = 0;
  let mayBeMade = false;
  /** Until then the back end may still set another value, unheard. */
  let othersUntil = 0;
  let isTold = false;

  async function attempt() {
    sentAt = runningTime();
    const sent = await send();
    const isLost = failedForNow(sent.response) && sent.response.problem !== 'NOT_BEGUN';
    own.until = Math.max(own.until, runningTime() + (isLost ? WORK_MS : 0));
    return { ...sent, isLost };
  }

  async function untilAnswered(): Promise<ApiResponse<Answer>> {
    const begunAt = runningTime();
    for (let tries = 1; ; tries += 1) {
      while (newer) {
        const next: Setting = newer;
        const response = await next.end;
        if (succeeded(response)) return response as ApiResponse<Answer>;
        othersUntil = Math.max(othersUntil, next.until);
        newer = undefined;
      }
      const asked = attempt();
      tried = asked.catch(() => {});
      own.isFree = waitFor(tried, LATE_MS);
      const sent = await Promise.race([asked, isOvertaken()]);
      if (sent) {
        const { response, isLost, tryAgain } = sent;
        const hasReason = hasWords(response) && !mayBeMade;
        mayBeMade ||= isLost;
        if (!failedForNow(response)) return response;
        if (!mayBeMade || hasReason || runningTime() - begunAt > PATIENCE_MS)
          return notMadeBy(response);
        await Promise.race([tryAgain(tries, isTold), isOvertaken()]);
      } else mayBeMade = true;
    }
  }

  /** Where another value may have come after this one, this one is set once more. */
  async function haveLastWord(end: ApiResponse) {
    isTold = true;
    await older?.isOver();
    othersUntil = Math.max(othersUntil, older?.until ?? 0);
    own.until = Math.max(own.until, othersUntil);
    if (othersUntil <= sentAt || !succeeded(end)) return;
    await pause(othersUntil - runningTime());
    await untilAnswered();
  }

  const ready = Promise.resolve(older ? older.isFree : earlier?.isOver());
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
    giveWay(setting) {
      newer = setting;
      goOn();
    },
  };
  older?.giveWay(own);
  keepNewest([name], own);
  return end;
}

/** What is to be sent at the same moment goes in one request. */
function together<Answer>(send: (names: string[]) => Promise<ApiResponse<Answer>>) {
  let names: string[] = [];
  let sent: Promise<Sent<Answer>> | undefined;

  async function sendAll(): Promise<Sent<Answer>> {
    await pause(0);
    const now = names;
    names = [];
    sent = undefined;
    const response = await send(now);
    let next: Promise<void> | undefined;
    return {
      response,
      tryAgain(tries, isTold) {
        if (!next && tries === 1 && !isTold) tellDoubt();
        next ??= nextTry(tries);
        return next;
      },
    };
  }

  return (name: string) => {
    names.push(name);
    sent ??= sendAll();
    return sent;
  };
}

/**
 * Sends what only sets values, such as a quantity or a heart, until it is answered: twice does no
 * harm. Each name goes its own way behind the changes of the same thing; `send` gets those whose turn
 * it is. Ends with the first failure.
 */
export async function setValues<Answer>(
  names: string[],
  send: (names: string[]) => Promise<ApiResponse<Answer>>,
): Promise<ApiResponse<Answer>> {
  const ask = together(send);
  const ends = await Promise.all(names.map((name) => setValue(name, () => ask(name))));
  return (ends.find((end) => !succeeded(end)) ?? ends[0]) as ApiResponse<Answer>;
}
