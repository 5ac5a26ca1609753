import { Hono } from 'hono';
import { html } from 'hono/html';

/** Stands in for the video platform: every id shows the same short animation. */
export const videoPage = new Hono();

videoPage.get('/embed/:id', (context) =>
  context.html(html`<!doctype html>
    <html lang="id">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width" />
        <title>Video ${context.req.param('id')}</title>
        <style>
          body { display: grid; place-items: center; height: 100vh; margin: 0; overflow: hidden; background: #193e6d; }
          svg { width: 60%; animation: sway 3s ease-in-out infinite alternate; }
          @keyframes sway { from { transform: translateX(-12%) } to { transform: translateX(12%) scale(1.15) } }
        </style>
      </head>
      <body>
        <svg viewBox="0 0 120 70" fill="#e8eff7">
          <rect x="18" y="8" width="84" height="36" rx="8" />
          <rect x="6" y="26" width="18" height="32" rx="7" fill="#f4b930" />
          <rect x="96" y="26" width="18" height="32" rx="7" fill="#f4b930" />
          <rect x="22" y="40" width="76" height="18" rx="4" fill="#7493aa" />
          <path d="M18 58v8M102 58v8" stroke="#fff" stroke-width="4" />
        </svg>
      </body>
    </html>`),
);
