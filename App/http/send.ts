import { pause } from '@/basics/clock';
import { entryOf } from '@/basics/entryOf';
import { exchange } from '@/basics/exchange';
import AppConfig from '@/config/AppConfig';
import { network } from '@/platform/network';
import type { ApiResponse, UnsureResponse } from '@/types/api';
import { customerSession } from './customerSession';
import { type Changing, fillPath, type RequestDefinition, type Service } from './define';
import { checkSession, isSessionExpired } from './expiredSession';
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

/** Returns the normalized address; empty if the text is no address. */
function hrefOf(address: string): string {
  try {
    return new URL(address).href;
  } catch {
    return '';
  }
}

/** Compares normalized addresses: a value in the path may contain "..". */
function liesBelow(address: string) {
  const target = hrefOf(address);
  return (root: string) => target.startsWith(`${root.replace(/\/+$/, '')}/`);
}

/** Values of a path may come from links: with "." or "..", the request would go to another path. */
const hasDotSegments = (path: string) => /(^|\/)\.\.?(\/|$)/.test(path.replace(/\?.*/s, ''));

const notFound: ApiResponse<never> = { ...noAnswer, problem: 'CLIENT_ERROR', status: 404 };

/**
 * Returns the header with the customer's token, but only for the app's own services. The crash
 * service gets a token of its own.
 */
export function authorization(
  address: string,
  customerToken: string | null,
): Record<string, string> {
  const isOwn = trustedRoots.some(liesBelow(address));
  if (!isOwn && !liesBelow(address)(crash)) return {};
  const token = isOwn ? customerToken : AppConfig.feedbackBearer;
  return token ? { authorization: `Bearer ${token}` } : {};
}

const sentAhead = new Map<object, Promise<ApiResponse<never>>>();

/**
 * Sends a request before a screen needs it; the first `send` of the same request gets the answer.
 */
export function sendAhead(definition: RequestDefinition<[], unknown>) {
  sentAhead.set(definition, send(definition) as Promise<ApiResponse<never>>);
}

type SendAny = <Values extends unknown[], Answer>(
  definition: RequestDefinition<Values, Answer>,
  ...values: Values
) => Promise<ApiResponse<Answer>>;

/** For a change, it returns an `UnsureResponse`: `sendOnce` and similar functions take that. */
export type Send = (<Values extends unknown[], Answer>(
  definition: RequestDefinition<Values, Answer> & Changing,
  ...values: Values
) => Promise<UnsureResponse<Answer>>) &
  SendAny;

/** If the phone was offline before and after a failed request, the request has never left it. */
async function exchangeIfOnline(...request: Parameters<typeof exchange>): Promise<ApiResponse> {
  const wasOffline = !network.isOnline();
  const response = await exchange(...request);
  return wasOffline && !network.isOnline() && response.problem === 'NETWORK_ERROR'
    ? { ...response, problem: 'NOT_BEGUN' }
    : response;
}

/** Creates a `send` that uses the token from `getToken`, and refuses once `canSend` says no. */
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
    // Part of the back end doesn't know the new token yet, and so has refused the request.
    while (isSessionExpired(response) && isNewToken(token)) {
      await pause(1000);
      response = await ask();
    }
    followServer(response.headers);
    checkSession(response, headers);
    return readAnswer(definition, response);
  }
  const sendAny: SendAny = async (definition, ...values) => {
    const { providesTags, invalidatesTags, invalidatesIfRefused = invalidatesTags } = definition;
    // The tags may depend on the first value, such as what a code is for.
    const tagsOf = (tags: typeof invalidatesTags) =>
      Array.isArray(tags) ? tags : entryOf(tags, String(values[0]));
    const changedTags = tagsOf(invalidatesTags);
    const ifRefused = tagsOf(invalidatesIfRefused);
    const request = sendOne(definition, values);
    const response = await (ifRefused
      ? invalidateAfter(changedTags ?? [], request, ifRefused)
      : request);
    return { ...response, providesTags, invalidatesTags: changedTags };
  };
  return sendAny;
};

const sendNow = sender(readToken);

/** Creates a `send` that uses this token instead of the current one, such as for a sign-out. */
export const sendWith = (token: string | null): Send => sender(async () => token);

const sendOrTakeEarly: SendAny = (definition, ...values) => {
  const earlyAnswer = sentAhead.get(definition);
  if (!earlyAnswer) return sendNow(definition, ...values);
  sentAhead.delete(definition);
  return earlyAnswer;
};

export const send: Send = sendOrTakeEarly;

/**
 * For a change that takes several requests: once the current customer has signed out, no more of
 * them are sent.
 */
export const createSessionBoundSend = (): Send => sender(readToken, customerSession.createCheck());
