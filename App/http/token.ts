import { monotonicNow } from '@/basics/clock';
import { createQueue } from '@/basics/queue';
import { keptText } from '@/platform/keep';
import { secureStorage } from '@/platform/secureStorage';
import type { Id } from '@/types/readers';
import { SETTLING_MS } from './lostAnswers';

const storedToken = keptText('access_token', secureStorage);

interface Session {
  /** Null for nobody. */
  token: string | null;
  /** The id of the token's customer, as far as it is known. */
  owner?: Id;
  /** When they have signed in, if the app hasn't been started anew since. */
  begunAt?: number;
}

/** Who is signed in; undefined until the kept records tell. Until then the kept token counts. */
let session: Session | undefined;

const inTurn = createQueue();

/** The token that the phone has kept; undefined when the phone doesn't let the app look. */
export const keptToken = () => inTurn(storedToken.read);

export const readSession = async (): Promise<Session> =>
  session ?? { token: (await keptToken()) ?? null };

export const readToken = async () => (await readSession()).token;

/** Makes this the token that counts, without storing it; null stands for nobody. */
export const trustToken = (token: string | null, owner?: Id) => {
  session = { token, owner };
};

/** Whether somebody has just signed in with it: parts of the back end may not know that yet. */
export const isNewToken = (token: string | null): boolean =>
  session?.begunAt !== undefined &&
  session.token === token &&
  monotonicNow() - session.begunAt < SETTLING_MS;

/** If the phone refuses to store it, the token holds until the app ends. */
export function keepToken(token: string, owner?: Id): Promise<boolean> {
  session = { token, owner, begunAt: monotonicNow() };
  return inTurn(() => storedToken.write(token));
}

export function forgetToken(): Promise<boolean> {
  trustToken(null);
  return inTurn(storedToken.forget);
}
