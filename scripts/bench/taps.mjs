import { chromium } from 'playwright-core';
import { findChromium } from '../lib/chromium.mjs';
import { chromiumFlags, phoneAfterFirstLaunch } from '../lib/phone.mjs';

const ROUNDS = 3;
const CPU_SLOWDOWN = 4;
/** After this time, the app has loaded the code of the screens that are likely to be opened. */
const AT_REST = 4000;
const MAX_RESPONSE_TIME = 1000;

/** Taps that open the screens of a purchase: the page to begin on, and the control to tap. */
const TAPS = [
  ['/', 'Order'],
  ['/', /^Cari/],
  ['/jual/sofa', /^Selaras Bromo Sofa 3 Dudukan/],
  ['/jual/sofa', /^Keranjang/],
];

/** Records the time from each tap to the next frame, as the browser's event timing reports it. */
function recordResponses() {
  globalThis.answers = [];
  new PerformanceObserver((list) => {
    for (const { interactionId, duration } of list.getEntries())
      if (interactionId) globalThis.answers.push(duration);
  }).observe({ type: 'event', durationThreshold: 16 });
}

async function responseTime(browser, address, [path, name]) {
  const context = await browser.newContext(phoneAfterFirstLaunch(address));
  const page = await context.newPage();
  await page.addInitScript(recordResponses);
  await page.goto(address + path);
  await page.waitForTimeout(AT_REST);
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  const controls = ['button', 'link', 'tab'].map((role) => page.getByRole(role, { name }));
  const control = controls.reduce((all, one) => all.or(one)).filter({ visible: true });
  await control.first().tap();
  await page.waitForTimeout(MAX_RESPONSE_TIME);
  const answers = await page.evaluate(() => globalThis.answers);
  await context.close();
  return Math.max(...answers);
}

export async function measureTaps(address) {
  const browser = await chromium.launch({
    executablePath: await findChromium(),
    args: chromiumFlags,
  });
  const best = TAPS.map(() => Number.POSITIVE_INFINITY);
  for (let round = 0; round < ROUNDS; round += 1)
    for (const [index, tap] of TAPS.entries())
      best[index] = Math.min(best[index], await responseTime(browser, address, tap));
  await browser.close();
  return { 'Slowest answer to a tap, processor 4 times slower (ms)': Math.max(...best) };
}
