import { browserVersion } from '../scripts/lib/browserVersion.mjs';
import { findChromium } from '../scripts/lib/chromium.mjs';
import { oldestBrowser } from '../scripts/lib/oldestBrowsers.mjs';

/** Runs once before the journeys, which may run in processes of their own. */
export default async function prepare() {
  process.env.DOMVELA_WEB = await browserVersion();
  process.env.CHROMIUM_PATH = await findChromium();
  process.env.OLDEST_BROWSER = oldestBrowser();
}
