import { runningTime } from '@/basics/clock';
import { createQueue } from '@/basics/queue';
import { keptText } from '@/platform/keep';
import { secureStorage } from '@/platform/secureStorage';
import type { Id } from '@/types/readers';
import { SETTLING_MS } from './doubt';

const kept = keptText('access_token', secureStorage);

interface Session {
  /** Null for nobody. */
  token: string | null;
  /** The customer whose it is, as far as that is known. */
  owner?: Id;
  /** When they have signed in, if the app hasn't been started anew since. */
  begunAt?: number;
}

/** Who is signed in. The kept token counts until it is known whose that is. */
let own: Session | undefined;

const inTurn = createQueue();

/** What the phone has kept; undefined when it doesn't let the app look. */
export const keptToken = () => inTurn(kept.read);

export const readSession = async (): Promise<Session> =>
  own ?? { token: (await keptToken()) ?? null };

export const readToken = async () => (await readSession()).token;

/** Lets the kept token count, or none. */
export const trustToken = (token: string | null, owner?: Id) => {
  own = { token, owner };
};

/** Whether somebody has just signed in with it: not every part of the back end may know that yet. */
export const isNewToken = (token: string | null): boolean =>
  own?.begunAt !== undefined && own.token === token && runningTime() - own.begunAt < SETTLING_MS;

/** A phone that refuses keeps it until the app ends. */
export function keepToken(token: string, owner?: Id): Promise<boolean> {
  own = { token, owner, begunAt: runningTime() };
  return inTurn(() => kept.write(token));
}

export function forgetToken(): Promise<boolean> {
  trustToken(null);
  return inTurn(kept.forget);
}
