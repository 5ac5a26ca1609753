import type { Context, Hono } from 'hono';
import { createState } from './state';

export interface Rule {
  method?: string;
  /** The rule applies to all paths that begin so. */
  path: string;
  /** How many requests the rule still applies to; all when absent. */
  times?: number;
  delayMs?: number;
  status?: number;
  body?: unknown;
  drop?: boolean;
  /** The back end handles the request before the rule applies: only the answer is late or lost. */
  isServed?: boolean;
}

export interface LoggedRequest {
  n: number;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  status: number | null;
}

const MAX_LOG_ENTRIES = 2000;

export const DROPPED = 'x-sample-dropped';

/** Ends a request without an answer, as a lost connection does. */
export class Dropped extends Error {
  static answer(context: Context) {
    const outgoing = context.env?.outgoing;
    // A browser repeats a request by itself unless the answer has at least begun.
    outgoing?.writeHead(200, { 'content-length': 2 });
    outgoing?.write(' ', () => outgoing.destroy());
    return new Response(null, { headers: { [DROPPED]: '1', 'x-hono-already-sent': 'true' } });
  }
}

/** A JSON merge patch: null removes, records merge, everything else replaces. */
function applyPatch(target: unknown, patch: unknown): unknown {
  if (!patch || typeof patch !== 'object' || Array.isArray(patch)) return patch;
  const result: Record<string, unknown> =
    target && typeof target === 'object' && !Array.isArray(target) ? { ...target } : {};
  for (const [key, value] of Object.entries(patch)) {
    if (value === null) delete result[key];
    else result[key] = applyPatch(result[key], value);
  }
  return result;
}

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * Logs all requests, and applies the rules that delay answers or let requests fail. Answers the
 * requests below `/__sample/`, which set the rules, and read or change the data.
 */
export function control(app: Hono, clock: () => Date) {
  const sample = {
    state: createState(clock()),
    rules: [] as Rule[],
    requests: [] as LoggedRequest[],
    count: 0,
  };

  const takeRule = (method: string, path: string) => {
    const rule = sample.rules.find(
      (each) =>
        (!each.method || each.method === method) && path.startsWith(each.path) && each.times !== 0,
    );
    if (rule?.times) rule.times -= 1;
    return rule;
  };

  app.use('*', async (context, next) => {
    const url = new URL(context.req.url);
    if (url.pathname.startsWith('/__sample/')) return next();
    sample.count += 1;
    const logEntry: LoggedRequest = {
      n: sample.count,
      method: context.req.method,
      path: url.pathname,
      query: Object.fromEntries(url.searchParams),
      headers: Object.fromEntries(context.req.raw.headers),
      body: await context.req.raw
        .clone()
        .json()
        .catch(() => null),
      status: null,
    };
    sample.requests.push(logEntry);
    if (sample.requests.length > MAX_LOG_ENTRIES) sample.requests.shift();

    const rule = takeRule(context.req.method, url.pathname);
    if (rule?.isServed) await next();
    if (rule?.delayMs) await pause(rule.delayMs);
    if (rule?.drop) throw new Dropped();
    if (rule?.status || rule?.body !== undefined) {
      logEntry.status = rule.status ?? 200;
      // Hono would else merge the headers of the answer that was served into the new one.
      context.res = undefined;
      context.res = Response.json(rule.body ?? null, { status: logEntry.status });
      return;
    }
    if (!rule?.isServed) await next();
    logEntry.status = context.res.status;
  });

  app.get('/__sample/requests', (context) => {
    const after = Number(context.req.query('after') ?? 0);
    return context.json(sample.requests.filter(({ n }) => n > after));
  });
  app.post('/__sample/rules', async (context) => {
    sample.rules.push(await context.req.json());
    return context.json(sample.rules);
  });
  app.get('/__sample/rules', (context) => context.json(sample.rules));
  app.delete('/__sample/rules', (context) => {
    sample.rules = [];
    return context.json(sample.rules);
  });
  app.get('/__sample/data', (context) => context.json(sample.state));
  app.patch('/__sample/data', async (context) => {
    sample.state = applyPatch(sample.state, await context.req.json()) as typeof sample.state;
    return context.json(sample.state);
  });
  app.post('/__sample/reset', (context) => {
    Object.assign(sample, { state: createState(clock()), rules: [], requests: [] });
    return context.json(null);
  });

  return sample;
}

export type Sample = ReturnType<typeof control>;
