import type { LiteClient, SearchQuery } from 'algoliasearch/lite';
import AppConfig from '@/config/AppConfig';
import { read } from '@/types/readers';
import { SearchAnswer } from '@/types/search';

const TIMEOUT_MS = 30_000;

const { searchHost, developmentENV, ...config } = AppConfig;
const [application, key] =
  developmentENV === 'prod'
    ? [config.apiIndexAlgolia, config.apiKeyAlgolia]
    : [config.apiIndexAlgoliaStg, config.apiKeyAlgoliaStg];

type Options = NonNullable<Parameters<typeof import('algoliasearch/lite').liteClient>[2]>;

const requester: Options['requester'] = {
  async send({ url, method, headers, data }) {
    const timeout = new AbortController();
    const timer = setTimeout(() => timeout.abort(), TIMEOUT_MS);
    try {
      const body = data && String(data);
      const answer = await fetch(url, {
        method,
        headers,
        body,
        signal: timeout.signal,
        credentials: 'omit',
      });
      return { content: await answer.text(), status: answer.status, isTimedOut: false };
    } catch {
      return { content: '', status: 0, isTimedOut: timeout.signal.aborted };
    } finally {
      clearTimeout(timer);
    }
  },
};

/** Prices change: no answer is kept. */
const responsesCache: Options['responsesCache'] = {
  get: (_, ask) => ask(),
  set: async (_, answer) => answer,
  delete: async () => {},
  clear: async () => {},
};

async function createClient(): Promise<LiteClient> {
  const { liteClient } = await import('algoliasearch/lite');
  const { protocol, host, pathname } = new URL(searchHost);
  const url = `${host}${pathname.replace(/\/$/, '')}`;
  return liteClient(application, key, {
    hosts: [{ url, protocol: protocol === 'http:' ? 'http' : 'https', accept: 'readWrite' }],
    requester,
    responsesCache,
  });
}

let client: Promise<LiteClient> | undefined;

/** The one client of this run; its code is loaded when it is first needed. */
function getClient() {
  client ??= createClient().catch((error) => {
    client = undefined;
    throw error;
  });
  return client;
}

/** Has the client ready before the shopper searches. */
export const algoliaInitClientInstance = () => {
  getClient().catch(() => {});
};

/** The answer to one query; null when there is none, whatever the reason. */
export async function searchProducts(query: SearchQuery): Promise<SearchAnswer | null> {
  try {
    const { results } = await (await getClient()).search({ requests: [query] });
    return read(SearchAnswer, results[0]) ?? null;
  } catch {
    return null;
  }
}

/** Tells the service what a shopper did with its hits; a report that fails is lost. */
export async function sendSearchEvent(event: Record<string, unknown>) {
  try {
    await (await getClient()).customPost({ path: '1/events', body: { events: [event] } });
  } catch {}
}
