import { entryOf } from '@/basics/entryOf';
import { exchange } from '@/basics/exchange';
import AppConfig from '@/config/AppConfig';
import { network } from '@/platform/network';
import type { ApiResponse, UnsureResponse } from '@/types/api';
import { type Changing, fillPath, type RequestDefinition, type Service } from './define';
import { pause } from './doubt';
import { GENERAL_FAILURE, refused, unanswered } from './outcome';
import { readAnswer } from './readAnswer';
import { followServer } from './serverTime';
import { checkSession, isExpired } from './session';
import { followChange } from './subjects';
import { isNewToken, readToken } from './token';
import { customerVisit } from './visit';

const staging = AppConfig.developmentENV === 'stg';

export const roots: Record<Service, string> = {
  api: staging ? AppConfig.stgApiURL : AppConfig.apiURL,
  payment: staging ? AppConfig.stgCartUrl : AppConfig.cartUrl,
  review: staging ? AppConfig.stgReviewRatingURL : AppConfig.reviewRatingURL,
  returns: staging ? AppConfig.stgReturnRefundUrl : AppConfig.returnRefundUrl,
  crash: AppConfig.feedbackUrl,
  notification: AppConfig.notificationServiceRoot,
  location: AppConfig.geoURL,
  opinions: AppConfig.opinionSheetURL,
};

/** Joins a root and a path with one "/"; a path that is an address of its own stays as it is. */
export const joinAddress = (root: string, path: string): string =>
  /^https?:\/\//.test(path) ? path : `${root.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;

const { crash, location: _location, opinions: _opinions, ...ownRoots } = roots;
const trustedRoots = [...Object.values(ownRoots), AppConfig.pravoUrl];

/** Empty for what is no address. */
function hrefOf(address: string): string {
  try {
    return new URL(address).href;
  } catch {
    return '';
  }
}

/** Compares where an address leads in the end: a value in its path may hold "..". */
function liesBelow(address: string) {
  const target = hrefOf(address);
  return (root: string) => target.startsWith(`${root.replace(/\/+$/, '')}/`);
}

/** "." and ".." would lead out of the path that the request is for; values come from links too. */
const hasSteps = (path: string) => /(^|\/)\.\.?(\/|$)/.test(path.replace(/\?.*/s, ''));

const notFound: ApiResponse<never> = { ...unanswered, problem: 'CLIENT_ERROR', status: 404 };

/**
 * The customer's token as a header, for the app's own services and for nobody else. The crash
 * service has a token of its own.
 */
export function authorization(address: string, customer: string | null): Record<string, string> {
  const isOwn = trustedRoots.some(liesBelow(address));
  if (!isOwn && !liesBelow(address)(crash)) return {};
  const token = isOwn ? customer : AppConfig.feedbackBearer;
  return token ? { authorization: `Bearer ${token}` } : {};
}

const ahead = new Map<object, Promise<ApiResponse<never>>>();

/** Sends a request early; the first `send` of the same request then gets its answer. */
export function sendAhead(definition: RequestDefinition<[], unknown>) {
  ahead.set(definition, send(definition) as Promise<ApiResponse<never>>);
}

type SendAny = <Values extends unknown[], Answer>(
  definition: RequestDefinition<Values, Answer>,
  ...values: Values
) => Promise<ApiResponse<Answer>>;

/** What a change is answered with says "unsure": `sendOnce` and its like find out. */
export type Send = (<Values extends unknown[], Answer>(
  definition: RequestDefinition<Values, Answer> & Changing,
  ...values: Values
) => Promise<UnsureResponse<Answer>>) &
  SendAny;

/** A request that fails has never left a phone without a connection, before it and after it. */
async function exchangeIfOnline(...request: Parameters<typeof exchange>): Promise<ApiResponse> {
  const wasOffline = !network.isThere();
  const response = await exchange(...request);
  return wasOffline && !network.isThere() && response.problem === 'NETWORK_ERROR'
    ? { ...response, problem: 'NOT_BEGUN' }
    : response;
}

/** Sends requests with the token that `readOwn` gives, as long as they concern anybody. */
const sender = (readOwn: () => Promise<string | null>, isOpen = () => true): Send => {
  async function sendOne<Values extends unknown[], Answer>(
    definition: RequestDefinition<Values, Answer>,
    values: Values,
  ): Promise<ApiResponse<Answer>> {
    const { path, rest } = fillPath(definition.path, values);
    if (hasSteps(path)) return notFound;
    const token = definition.token ? await readOwn() : null;
    if (!isOpen()) return refused(GENERAL_FAILURE);
    const { method, isPlain } = definition;
    const payload = rest[0] ?? {};
    const address = joinAddress(definition.root ?? roots[definition.service ?? 'api'], path);
    const headers = {
      ...definition.headers,
      ...(definition.token && authorization(address, token)),
    };
    const ask = () =>
      exchangeIfOnline({
        method,
        address,
        headers,
        body: method === 'POST' ? (isPlain ? payload : { data: payload }) : undefined,
      });
    let response = await ask();
    while (isExpired(response) && isNewToken(token)) {
      // What only reads can be asked again without harm; a change waits for the shopper's next try.
      if (method === 'POST' && !definition.shows) return { ...unanswered, problem: 'NOT_BEGUN' };
      await pause(1000);
      response = await ask();
    }
    followServer(response.headers);
    checkSession(response, headers);
    return readAnswer(definition, response);
  }
  const sendAny: SendAny = async (definition, ...values) => {
    const { shows, changes, changedIfRefused = changes } = definition;
    const [changed, ifRefused] = [changes, changedIfRefused].map((subjects) =>
      Array.isArray(subjects) ? subjects : entryOf(subjects, String(values[0])),
    );
    const sent = sendOne(definition, values);
    const response = await (ifRefused ? followChange(changed ?? [], sent, ifRefused) : sent);
    return { ...response, shows, changes: changed };
  };
  return sendAny;
};

const sendNow = sender(readToken);

/** For what still has to be said in the name of a customer who has left. */
export const sendWith = (token: string | null): Send => sender(async () => token);

const sendOrTake: SendAny = (definition, ...values) => {
  const early = ahead.get(definition);
  return early && ahead.delete(definition) ? early : sendNow(definition, ...values);
};

export const send: Send = sendOrTake;

/**
 * For a change that takes several requests: none is sent once the customer has signed out who is signed
 * in now.
 */
export const sendForOne = (): Send => sender(readToken, customerVisit.begin());
