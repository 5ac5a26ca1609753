import { serveStatic } from '@hono/node-server/serve-static';
import { Hono, type MiddlewareHandler } from 'hono';
import { compress } from 'hono/compress';
import { createApp } from './app';

/** Some files have a hash of their content in their name, so they never change under that name. */
const HASH = /[-.][0-9a-f]{32}[.@]/;

function cacheControlOf(path: string) {
  if (HASH.test(path)) return 'public, max-age=31536000, immutable';
  return path.startsWith('/fonts/') ? 'public, max-age=86400' : 'no-cache';
}

/** Serves the app's files, and tells browsers how long to cache each. */
function serveFiles(root: string, path?: string): MiddlewareHandler {
  const serve = serveStatic({ root, path });
  return async (context, next) => {
    const file = await serve(context, async () => {});
    if (!file) return next();
    file.headers.set('cache-control', cacheControlOf(path ?? context.req.path));
    return file;
  };
}

/** The browser version and the sample back end behind one address. */
export function createShop(browserVersion: string) {
  const shop = new Hono();
  shop.use(compress());
  shop.use(serveFiles(browserVersion));
  shop.route('/', createApp());
  // The address of a screen opens the app. A file that is missing gets the status 404.
  const page = serveFiles(browserVersion, 'index.html');
  shop.get('*', (context, next) =>
    context.req.header('accept')?.includes('text/html') ? page(context, next) : next(),
  );
  return shop;
}
