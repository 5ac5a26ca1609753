import { createTurns } from '@/basics/turns';
import { keptText } from '@/platform/keep';
import { secureStorage } from '@/platform/secureStorage';

const kept = keptText('access_token', secureStorage);

/** The token of who is signed in, null for nobody. The kept one counts until it is known whose that is. */
let own: string | null | undefined;

const inTurn = createTurns();

/** What the phone has kept; undefined when it doesn't let the app look. */
export const keptToken = () => inTurn(kept.read);

export const readToken = async (): Promise<string | null> =>
  own === undefined ? ((await keptToken()) ?? null) : own;

/** Lets the kept token count, or none. */
export const trustToken = (token: string | null) => {
  own = token;
};

/** A phone that refuses keeps it until the app ends. */
export function keepToken(token: string): Promise<boolean> {
  trustToken(token);
  return inTurn(() => kept.write(token));
}

export function forgetToken(): Promise<boolean> {
  trustToken(null);
  return inTurn(kept.forget);
}

/** Tells one token from another. Nobody can make a token of it, so it may lie beside the customer. */
export const markOf = (token: string) =>
  [...token].reduce((mark, sign) => (Math.imul(mark, 31) + sign.charCodeAt(0)) | 0, 0);
