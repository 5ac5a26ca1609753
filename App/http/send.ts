import { pause } from '@/basics/clock';
import { entryOf } from '@/basics/entryOf';
import { exchange } from '@/basics/exchange';
import AppConfig from '@/config/AppConfig';
import { network } from '@/platform/network';
import type { ApiResponse, UnsureResponse } from '@/types/api';
import { customerSession } from './customerSession';
import { type Changing, fillPath, type RequestDefinition, type Service } from './define';
import { checkSession, isExpired } from './expiredSession';
import { GENERAL_FAILURE, noAnswer, refusalWith } from './outcome';
import { readAnswer } from './readAnswer';
import { followServer } from './serverTime';
import { invalidateAfter } from './tags';
import { isNewToken, readToken } from './token';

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
const hasDotSegments = (path: string) => /(^|\/)\.\.?(\/|$)/.test(path.replace(/\?.*/s, ''));

const notFound: ApiResponse<never> = { ...noAnswer, problem: 'CLIENT_ERROR', status: 404 };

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

const sentAhead = new Map<object, Promise<ApiResponse<never>>>();

/** Sends a request early; the first `send` of the same request then gets its answer. */
export function sendAhead(definition: RequestDefinition<[], unknown>) {
  sentAhead.set(definition, send(definition) as Promise<ApiResponse<never>>);
}

type SendAny = <Values extends unknown[], Answer>(
  definition: RequestDefinition<Values, Answer>,
  ...values: Values
) => Promise<ApiResponse<Answer>>;

/** Types the answer to a change as unsure: `sendOnce` and its like find out if it was made. */
export type Send = (<Values extends unknown[], Answer>(
  definition: RequestDefinition<Values, Answer> & Changing,
  ...values: Values
) => Promise<UnsureResponse<Answer>>) &
  SendAny;

/** A failed request has never left the phone if the phone was offline before and after it. */
async function exchangeIfOnline(...request: Parameters<typeof exchange>): Promise<ApiResponse> {
  const wasOffline = !network.isThere();
  const response = await exchange(...request);
  return wasOffline && !network.isThere() && response.problem === 'NETWORK_ERROR'
    ? { ...response, problem: 'NOT_BEGUN' }
    : response;
}

/** Sends requests with the token from `getToken`, and refuses them once `canSend` says no. */
const sender = (getToken: () => Promise<string | null>, canSend = () => true): Send => {
  async function sendOne<Values extends unknown[], Answer>(
    definition: RequestDefinition<Values, Answer>,
    values: Values,
  ): Promise<ApiResponse<Answer>> {
    const { path, rest } = fillPath(definition.path, values);
    if (hasDotSegments(path)) return notFound;
    const token = definition.token ? await getToken() : null;
    if (!canSend()) return refusalWith(GENERAL_FAILURE);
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
      // A request that only reads can be repeated; a change waits for the shopper's next try.
      if (method === 'POST' && !definition.providesTags)
        return { ...noAnswer, problem: 'NOT_BEGUN' };
      await pause(1000);
      response = await ask();
    }
    followServer(response.headers);
    checkSession(response, headers);
    return readAnswer(definition, response);
  }
  const sendAny: SendAny = async (definition, ...values) => {
    const { providesTags, invalidatesTags, invalidatesIfRefused = invalidatesTags } = definition;
    const [changedTags, ifRefused] = [invalidatesTags, invalidatesIfRefused].map((tags) =>
      Array.isArray(tags) ? tags : entryOf(tags, String(values[0])),
    );
    const request = sendOne(definition, values);
    const response = await (ifRefused
      ? invalidateAfter(changedTags ?? [], request, ifRefused)
      : request);
    return { ...response, providesTags, invalidatesTags: changedTags };
  };
  return sendAny;
};

const sendNow = sender(readToken);

/** Sends with this token, such as the sign-out of a customer who has left. */
export const sendWith = (token: string | null): Send => sender(async () => token);

const sendOrTake: SendAny = (definition, ...values) => {
  const earlyAnswer = sentAhead.get(definition);
  return earlyAnswer && sentAhead.delete(definition) ? earlyAnswer : sendNow(definition, ...values);
};

export const send: Send = sendOrTake;

/**
 * For a change that takes several requests: once the present customer has signed out, no more of
 * them are sent.
 */
export const createSessionBoundSend = (): Send => sender(readToken, customerSession.createCheck());
