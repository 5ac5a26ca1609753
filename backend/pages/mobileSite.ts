import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { findStaticPage, staticPages } from '../samples/staticPages';

/** The pages of the mobile site, which the app shows in a web view. */
export const mobileSite = new Hono();

mobileSite.get('/:key{.+}', (context) => {
  const page = findStaticPage(context.req.param('key'));
  if (!page) return context.notFound();
  return context.html(html`<!doctype html>
    <html lang="id">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width" />
        <title>${page.title}</title>
        <style>
          body { margin: 20px; font: 15px/1.6 system-ui, sans-serif; color: #2f3a48; }
          h1 { font-size: 20px; }
          nav a { display: block; padding: 8px 0; color: #008ed1; }
        </style>
      </head>
      <body>
        <h1>${page.title}</h1>
        ${raw(page.content)}
        <nav>
          ${staticPages
            .filter((other) => other !== page)
            .map(({ title, url_key }) => html`<a href="/m/${url_key}">${title}</a>`)}
        </nav>
      </body>
    </html>`);
});
