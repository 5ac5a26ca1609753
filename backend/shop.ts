import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { compress } from 'hono/compress';
import { createApp } from './app';

/** The browser version and the sample back end behind one address. */
export function createShop(browserVersion: string) {
  const shop = new Hono();
  shop.use(compress());
  shop.use(serveStatic({ root: browserVersion }));
  shop.route('/', createApp());
  // An address of a screen opens the app; a missing file stays missing.
  const page = serveStatic({ root: browserVersion, path: 'index.html' });
  shop.get('*', (context, next) =>
    context.req.header('accept')?.includes('text/html') ? page(context, next) : next(),
  );
  return shop;
}
