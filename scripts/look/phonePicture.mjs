import { existsSync, readdirSync } from 'node:fs';
import { chromium } from 'playwright-core';
import { findChromium } from '../lib/chromium.mjs';
import { chromiumFlags } from '../lib/phone.mjs';
import { fontFaces } from '../nodePhone/layout/fonts.mjs';
import { phoneMarkup } from './phoneMarkup.mjs';

const ORIGIN = 'http://phone.example';
const ASSETS = 'App/assets/images';

/** The app's own pictures, by the names that they get in Android builds. iPhones keep the paths. */
const resources = new Map(
  readdirSync(ASSETS, { recursive: true }).map((name) => {
    const file = `${ASSETS}/${name}`;
    const resource = file
      .toLowerCase()
      .replace(/\.\w+$/, '')
      .replaceAll('/', '_');
    return [resource.replace(/[^a-z0-9_]/g, ''), file];
  }),
);

const PAGE = `<!doctype html><style>${fontFaces()}
  body { margin: 0; font-family: sans-serif }
  div, i, b, img, svg { position: absolute; box-sizing: border-box }
  img, b { width: 100%; height: 100% }
  b { background: #dde4ea; color: #789; font-size: 10px }
  svg { overflow: visible }
  text { white-space: pre }
</style>`;

/** Saves screens as PNG files, as phones have laid them out. `load` requests a picture. */
export async function openDrawer(load) {
  const browser = await chromium.launch({
    executablePath: await findChromium(),
    args: chromiumFlags,
  });
  const page = await browser.newPage({ deviceScaleFactor: 2 });
  await page.route('**/*', async (route) => {
    const { pathname, search } = new URL(route.request().url());
    if (pathname !== '/picture') return route.fulfill({ contentType: 'text/html', body: PAGE });
    const uri = decodeURIComponent(search.slice(1));
    const path = resources.get(uri) ?? uri.replace('file://assets/', '');
    if (existsSync(path)) return route.fulfill({ path });
    if (!/^(http|data:)/.test(uri)) return route.abort();
    const answer = await (uri.startsWith('data:') ? fetch(uri) : load(uri));
    const body = Buffer.from(await answer.arrayBuffer());
    await route.fulfill({ contentType: answer.headers.get('content-type'), body });
  });
  await page.goto(ORIGIN);
  return {
    async draw({ views, layout, screen: { width, height } }, file) {
      await page.setViewportSize({ width, height });
      await page.evaluate(
        async (markup) => {
          document.body.innerHTML = markup;
          const pictures = [...document.images].map((picture) => picture.decode().catch(() => {}));
          await Promise.all([document.fonts.ready, ...pictures]);
        },
        phoneMarkup(views(), layout),
      );
      await page.screenshot({ path: file });
    },
    close: () => browser.close(),
  };
}
