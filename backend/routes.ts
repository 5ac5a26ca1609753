import type { RequestDefinition, Service } from '@/http/define';
import { requests } from '@/shop/requests';
import type { RequestName } from './answer';

type Definition = RequestDefinition<unknown[], unknown>;

/** How the paths of each service begin. The addresses in App/config have the same paths. */
const serviceRoots: Record<Service, string> = {
  api: '/(?:api|pravo)',
  payment: '/payment(?:/wapi)?',
  review: '/reviews/wapi-review',
  returns: '/returns/wapi-backend',
  crash: '/crash/user-feedback',
  notification: '/notification',
  location: '/geo',
  opinions: '/opinions',
};

/** Paths can begin with the name of a company: the same requests serve all of them. */
const COMPANY = '(?:/(?:domvela|orv|mondavio))*';

interface Route {
  name: RequestName;
  definition: Definition;
  pattern: RegExp;
  queryKeys: string[];
  /** Values that the query must have: some paths serve more than one request. */
  fixedQuery: [key: string, value: string][];
}

const escapePattern = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

const routes: Route[] = Object.entries(requests).map(([name, definition]) => {
  const [path = '', query = ''] = definition.path.split('?');
  const segments = path.replace(/^\/*/, '/').split(/:\w+/).map(escapePattern).join('(.*)');
  const pairs = query.split('&').filter(Boolean);
  return {
    name: name as RequestName,
    definition: definition as Definition,
    pattern: new RegExp(`^${serviceRoots[definition.service ?? 'api']}${COMPANY}${segments}/?$`),
    queryKeys: pairs.filter((pair) => !pair.includes('=')),
    fixedQuery: pairs
      .map((pair) => pair.split('=').map((text) => text.trim()))
      .filter(([, value]) => value) as Route['fixedQuery'],
  };
});

const fixedPart = ({ definition }: Route) => definition.path.replace(/:\w+/g, '').length;

// The most specific path first: "product/gtin/:gtin" before "product/:url_key".
routes.sort((one, other) => fixedPart(other) - fixedPart(one));

/** The request that has this address, with its arguments in the order of the app's call. */
export function findRequest(method: string, url: URL) {
  for (const { name, definition, pattern, queryKeys, fixedQuery } of routes) {
    const match = definition.method === method && pattern.exec(url.pathname);
    if (!match || fixedQuery.some(([key, value]) => url.searchParams.get(key) !== value)) continue;
    const inPath = match.slice(1).map(decodeURIComponent);
    const query = Object.fromEntries(url.searchParams);
    const inQuery = queryKeys.map((key) => (key === '*' ? query : (query[key] ?? '')));
    return { name, definition, values: [...inPath, ...inQuery] as unknown[], query };
  }
  return null;
}
