import { existsSync } from 'node:fs';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { compress } from 'hono/compress';
import { createApp } from './app';

const port = Number(process.env.PORT) || 8080;
const hostname = process.env.HOST || '127.0.0.1';
const browserVersion = process.env.DOMVELA_WEB || 'dist';

const app = new Hono();
app.use(compress());
app.use(serveStatic({ root: browserVersion }));
app.route('/', createApp());
if (existsSync(browserVersion))
  app.get('*', serveStatic({ root: browserVersion, path: 'index.html' }));

serve({ fetch: app.fetch, port, hostname }, () => {
  console.log(`Domvela: http://localhost:${port}`);
});
