import { chromium } from 'playwright-core';
import { findChromium } from '../lib/chromium.mjs';
import { chromiumFlags, phoneAfterFirstLaunch } from '../lib/phone.mjs';

const RUNS = 10;
const CPU_SLOWDOWN = 4;

/** One start with an empty cache: the time until the tabs show, and the size of the scripts. */
async function start(browser, address) {
  const context = await browser.newContext(phoneAfterFirstLaunch(address));
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Network.enable');
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  const scripts = new Set();
  let bytes = 0;
  devTools.on('Network.responseReceived', ({ requestId, type }) => {
    if (type === 'Script') scripts.add(requestId);
  });
  devTools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) bytes += encodedDataLength;
  });
  await page.addInitScript(() => {
    const watch = new MutationObserver(() => {
      if (!document.querySelector('[role=tablist]')) return;
      watch.disconnect();
      requestAnimationFrame(() => setTimeout(() => performance.mark('first screen')));
    });
    watch.observe(document, { childList: true, subtree: true });
  });
  await page.goto(address);
  const firstScreenTime = await page.waitForFunction(
    () => performance.getEntriesByName('first screen')[0]?.startTime,
  );
  const figures = { milliseconds: await firstScreenTime.jsonValue(), kilobytes: bytes / 1000 };
  await context.close();
  return figures;
}

export async function measureStartUp(address) {
  const browser = await chromium.launch({
    executablePath: await findChromium(),
    args: chromiumFlags,
  });
  const runs = [];
  for (let run = 0; run < RUNS; run += 1) runs.push(await start(browser, address));
  await browser.close();
  // Other work on the machine can only add time, so the best run is the most exact.
  const best = (name) => Math.min(...runs.map((run) => run[name]));
  return {
    'First screen, processor 4 times slower (ms)': best('milliseconds'),
    'Script before the first screen, compressed (kB)': best('kilobytes'),
  };
}
