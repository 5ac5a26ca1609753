import { type Browser, type BrowserContext, chromium } from 'playwright-core';
import { chromiumFlags, laptop, phone, phoneAfterFirstLaunch } from '../scripts/lib/phone.mjs';
import { LONGEST_WAIT, Shopper } from './Shopper';
import { openShop } from './shop';

/** Longer than `LONGEST_WAIT`, whose error says what was missing. */
const LONGEST_WALK = 180_000;

let browser: Browser | undefined;

afterAll(() => browser?.close());

/** Collects what goes wrong in the page without being seen on the screen. */
function faultsOf(context: BrowserContext) {
  const faults: string[] = [];
  context.on('weberror', (fault) => faults.push(String(fault.error().stack)));
  context.on('console', (message) => {
    if (message.type() === 'error') faults.push(`${message.text()} ${message.location().url}`);
  });
  return faults;
}

/** Failed requests are no fault of the page when the journey has asked for them. */
const isUnexpected = (fault: string) => !fault.startsWith('Failed to load resource');

interface Options {
  /** Begins with the slides and hints that greet a shopper once. */
  isFirstLaunch?: boolean;
  /** A first launch on a laptop, where nothing can be tapped. */
  hasMouse?: boolean;
}

/** One shopper with a fresh phone, whose browser is old, and a back end in its first state. */
export const journey = (
  name: string,
  walk: (shopper: Shopper) => Promise<void>,
  { isFirstLaunch, hasMouse }: Options = {},
) =>
  test(
    name,
    async () => {
      browser ??= await chromium.launch({
        executablePath: process.env.CHROMIUM_PATH,
        args: chromiumFlags,
        // A laptop's scrollbars take some of the page's width.
        ignoreDefaultArgs: ['--hide-scrollbars'],
      });
      const shop = await openShop();
      const context = await browser.newContext({
        ...(hasMouse ? laptop : isFirstLaunch ? phone : phoneAfterFirstLaunch(shop.address)),
        baseURL: shop.address,
      });
      context.setDefaultTimeout(LONGEST_WAIT);
      if (!hasMouse) await context.addInitScript({ path: process.env.OLDEST_BROWSER });
      const faults = faultsOf(context);
      const page = await context.newPage();
      let expectsFailures = false;
      const withExpectedFailures =
        <Values extends unknown[], Answer>(addRule: (...values: Values) => Answer) =>
        (...values: Values) => {
          expectsFailures = true;
          return addRule(...values);
        };
      const backend = {
        ...shop,
        rule: withExpectedFailures(shop.rule),
        lose: withExpectedFailures(shop.lose),
      };
      try {
        await walk(new Shopper(page, backend));
        expect(await shop.unmet()).toEqual([]);
        expect(expectsFailures ? faults.filter(isUnexpected) : faults).toEqual([]);
      } catch (error) {
        const picture = `build/journeys/${name.replace(/\W+/g, '-')}.png`;
        await page.screenshot({ path: picture });
        throw new Error(`${error}\n${[...faults, `See ${picture}`].join('\n')}`, { cause: error });
      } finally {
        await context.close();
        await shop.close();
      }
    },
    LONGEST_WALK,
  );
