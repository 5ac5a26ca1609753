import AppConfig from '@/config/AppConfig';
import type { ApiResponse } from '@/types/api';
import { followChange } from './changes';
import { fillPath, type RequestDefinition, type Service } from './define';
import { exchange } from './exchange';
import { readAnswer } from './readAnswer';
import { readToken } from './token';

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
export const addressOf = (root: string, path: string): string =>
  /^https?:\/\//.test(path) ? path : `${root.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;

const { crash, location: _location, opinions: _opinions, ...ownRoots } = roots;
const trustedRoots = [...Object.values(ownRoots), AppConfig.pravoUrl];

/** Compares where an address leads in the end: a value in its path may hold "..". */
function liesBelow(address: string) {
  const target = URL.canParse(address) ? new URL(address).href : '';
  return (root: string) => target.startsWith(`${root.replace(/\/+$/, '')}/`);
}

/** "." and ".." would lead out of the path that the request is for; values come from links too. */
const hasSteps = (path: string) => /(^|\/)\.\.?(\/|$)/.test(path.replace(/\?.*/s, ''));

const notFound = {
  ok: false,
  problem: 'CLIENT_ERROR',
  data: null,
  status: 404,
  headers: {},
} as const;

/**
 * The customer's token as a header, for the app's own services and for nobody else. The crash
 * service has a token of its own.
 */
export async function authorization(address: string): Promise<Record<string, string>> {
  const isOwn = trustedRoots.some(liesBelow(address));
  if (!isOwn && !liesBelow(address)(crash)) return {};
  const token = isOwn ? await readToken() : AppConfig.feedbackBearer;
  return token ? { authorization: `Bearer ${token}` } : {};
}

const ahead = new Map<object, Promise<ApiResponse<never>>>();

/** Sends a request early; the first `send` of the same request then gets its answer. */
export function sendAhead(definition: RequestDefinition<[], unknown>) {
  ahead.set(definition, send(definition) as Promise<ApiResponse<never>>);
}

export async function send<Values extends unknown[], Answer>(
  definition: RequestDefinition<Values, Answer>,
  ...values: Values
): Promise<ApiResponse<Answer>> {
  const early = ahead.get(definition);
  if (early && ahead.delete(definition)) return early;
  const { path, rest } = fillPath(definition.path, values);
  if (hasSteps(path)) return notFound;
  const payload = rest[0] ?? {};
  const address = addressOf(definition.root ?? roots[definition.service ?? 'api'], path);
  const asked = exchange({
    method: definition.method,
    address,
    headers: { ...definition.headers, ...(definition.token && (await authorization(address))) },
    body:
      definition.method === 'POST' ? (definition.isPlain ? payload : { data: payload }) : undefined,
  });
  const { changes, shows } = definition;
  const response = await (changes ? followChange(changes, asked) : asked);
  return { ...readAnswer(definition, response), shows };
}
