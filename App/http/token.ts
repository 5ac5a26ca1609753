import { createTurns } from '@/basics/turns';
import { secureStorage } from '@/platform/secureStorage';

const KEY = 'access_token';

/** One after the other, so that the sign-out is sent with the token before it is deleted. */
const inTurn = createTurns();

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
