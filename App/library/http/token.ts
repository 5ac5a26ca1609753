import { secureStorage } from '@/platform/secureStorage';

const KEY = 'access_token';

let last: Promise<unknown> = Promise.resolve();

/** Runs one after the other, so that the sign-out is sent with the token before it is deleted. */
function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const turn = last.then(work);
  last = turn.catch(() => {});
  return turn;
}

export const readToken = (): Promise<string | null> =>
  inTurn(() => secureStorage.getItem(KEY)).catch(() => null);

/** Whether no token is kept; false as well when the phone doesn't let the app look. */
export const lacksToken = (): Promise<boolean> =>
  inTurn(() => secureStorage.getItem(KEY)).then(
    (token) => !token,
    () => false,
  );

export const keepToken = (token: string): Promise<void> =>
  inTurn(() => secureStorage.setItem(KEY, token));

export const forgetToken = (): Promise<void> => inTurn(() => secureStorage.removeItem(KEY));
