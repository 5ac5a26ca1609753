import { monotonicNow } from '@/basics/clock';
import { createQueue } from '@/basics/queue';
import { keptText } from '@/platform/keep';
import { secureStorage } from '@/platform/secureStorage';
import type { Id } from '@/types/readers';
import { SETTLING_MS } from './lostAnswers';

const storedToken = keptText('access_token', secureStorage);

interface Session {
  /** Null if nobody is signed in. */
  token: string | null;
  /** The id of the token's customer, if it is known. */
  owner?: Id;
  /** When the customer signed in; unknown after a restart of the app. */
  begunAt?: number;
}

/** Undefined until the persisted records are read. Until then, the stored token is used. */
let session: Session | undefined;

const inTurn = createQueue();

/** The stored token; null if there is none, undefined if the phone refuses access. */
export const keptToken = () => inTurn(storedToken.read);

export const readSession = async (): Promise<Session> =>
  session ?? { token: (await keptToken()) ?? null };

export const readToken = async () => (await readSession()).token;

/** Uses this token from now on without storing it; null means that nobody is signed in. */
export const trustToken = (token: string | null, owner?: Id) => {
  session = { token, owner };
};

/** Whether the customer has just signed in: parts of the back end may not know the token yet. */
export const isNewToken = (token: string | null): boolean =>
  session?.begunAt !== undefined &&
  session.token === token &&
  monotonicNow() - session.begunAt < SETTLING_MS;

/** Uses and stores the token. If the phone refuses to store it, it is lost when the app ends. */
export function keepToken(token: string, owner?: Id): Promise<boolean> {
  session = { token, owner, begunAt: monotonicNow() };
  return inTurn(() => storedToken.write(token));
}

export function forgetToken(): Promise<boolean> {
  trustToken(null);
  return inTurn(storedToken.forget);
}
