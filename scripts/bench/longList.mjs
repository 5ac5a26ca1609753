import { chromium } from 'playwright-core';
import { findChromium } from '../lib/chromium.mjs';
import { chromiumFlags, phoneAfterFirstLaunch } from '../lib/phone.mjs';

const PRODUCTS = 1000;
const LIST_REQUEST = '**/product/v2/category/**';
/** After this time, the app has loaded the code of other screens, which must not be measured. */
const AT_REST = 5000;

/** Makes a category of the sample shop long, by repeating its products. */
async function fillList(route) {
  const address = new URL(route.request().url());
  const [from, size] = ['from', 'size'].map((key) => Number(address.searchParams.get(key)));
  address.searchParams.set('from', '0');
  const answer = await (await route.fetch({ url: address.href })).json();
  const ownProducts = answer.data.products;
  const products = Array.from({ length: Math.min(size, PRODUCTS - from) }, (_, index) => {
    const product = ownProducts[(from + index) % ownProducts.length];
    const [first] = product.variants;
    return { ...product, variants: [{ ...first, sku: `${50_000_000 + from + index}` }] };
  });
  await route.fulfill({ json: { ...answer, data: { total: PRODUCTS, products } } });
}

/** Scrolls through the whole list as fast as a thumb can. */
export async function measureLongList(address) {
  const browser = await chromium.launch({
    executablePath: await findChromium(),
    args: [...chromiumFlags, '--js-flags=--expose-gc', '--enable-precise-memory-info'],
  });
  const page = await (await browser.newContext(phoneAfterFirstLaunch(address))).newPage();
  await page.route(LIST_REQUEST, fillList);
  await page.goto(`${address}/pcp/furniture.html`);
  await page.getByText('Menampilkan').waitFor();
  await page.waitForTimeout(AT_REST);

  const memory = () =>
    page.evaluate(() => {
      globalThis.gc();
      return performance.memory.usedJSHeapSize / 1e6;
    });
  const before = await memory();
  await page.evaluate(() => {
    globalThis.frameTimes = [];
    let last = performance.now();
    const recordFrame = (now) => {
      globalThis.frameTimes.push(now - last);
      last = now;
      requestAnimationFrame(recordFrame);
    };
    requestAnimationFrame(recordFrame);
  });
  await page.mouse.move(195, 600);
  for (let step = 0; step < 450; step += 1) {
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(16);
  }
  const frames = await page.evaluate(() => globalThis.frameTimes.sort((one, other) => one - other));
  const after = await memory();
  await browser.close();
  return {
    'Scrolling 1,000 products: 19 of 20 frames take at most (ms)':
      frames[Math.floor(frames.length * 0.95)],
    'Scrolling 1,000 products: memory they add (MB)': after - before,
  };
}
