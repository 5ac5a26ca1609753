import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';
import { findChromium } from './lib/chromium.mjs';
import { enlargeTexts } from './lib/largeText.mjs';
import { phone, phoneKnowing, quiet } from './lib/phone.mjs';

const USAGE = `Saves a picture of the running app (npm start or npm run dev) as a phone shows it.

  node scripts/look.mjs /pdp/sofa-oslo sofa.png
  node scripts/look.mjs / points.png --sign-in rina@example.test --tap "Poin"

  --sign-in ACCOUNT  signs in with the sample accounts' password, from a screen with the tabs
  --tap NAME         taps the control or text of that name
  --type LABEL=TEXT  fills a field
  --see TEXT         waits until the text is there
  --open PATH        opens another address in the same session
  --run CODE         runs script in the page, such as "sampleDevice.openScreen('CartPage')"
  --scroll POINTS    scrolls what lies in the middle of the screen
  --wait MS          waits
  --first-launch     shows what greets a shopper on the first launch
  --width POINTS     on a narrower or wider phone
  --large-text       with the phone's largest texts
  --notch            on a phone with a notch and a home bar
  --full             the whole length of the page
  --port PORT        of the app, when it is not 8080

The steps run in the order in which they stand. What the page reports as an error is printed.`;

const text = { type: 'string', multiple: true };
const { positionals, values, tokens } = parseArgs({
  allowPositionals: true,
  tokens: true,
  options: {
    'sign-in': text,
    tap: text,
    type: text,
    see: text,
    open: text,
    run: text,
    scroll: text,
    wait: text,
    'first-launch': { type: 'boolean' },
    width: { type: 'string' },
    'large-text': { type: 'boolean' },
    notch: { type: 'boolean' },
    full: { type: 'boolean' },
    port: { type: 'string' },
  },
});
const [path, file] = positionals;
if (!path || !file) {
  console.log(USAGE);
  process.exit(1);
}

const origin = `http://localhost:${values.port ?? process.env.PORT ?? 8080}`;
const browser = await chromium.launch({ executablePath: await findChromium(), args: quiet });
const page = await (
  await browser.newContext(values['first-launch'] ? phone : phoneKnowing(origin))
).newPage();
page.setDefaultTimeout(10_000);
if (values.width) await page.setViewportSize({ width: Number(values.width), height: 844 });
if (values.notch) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 59, bottom: 34 } });
}
page.on(
  'console',
  (message) =>
    message.type() === 'error' && console.log(message.text(), message.location().url ?? ''),
);
page.on('pageerror', (error) => console.log(error.stack));

const settled = async () => {
  await page.waitForLoadState('networkidle').catch(() => {});
  await page.waitForTimeout(400);
};

const find = (name, exact) =>
  page
    .getByRole('button', { name, exact })
    .or(page.getByRole('link', { name, exact }))
    .or(page.getByRole('tab', { name, exact }))
    .or(page.getByText(name, { exact }))
    .filter({ visible: true })
    .first();

const steps = {
  open: (address) => page.goto(new URL(address, origin).href),
  tap: async (name) => ((await find(name, true).count()) ? find(name, true) : find(name)).tap(),
  type: (value) => {
    const [label, ...rest] = value.split('=');
    return page.getByLabel(label).or(page.getByPlaceholder(label)).first().fill(rest.join('='));
  },
  'sign-in': async (account) => {
    await page.evaluate(() => localStorage.setItem('@profile', 'true'));
    await steps.tap('Profile');
    await steps.type(`Email atau nomor HP=${account}`);
    await steps.type('Kata sandi=rumahku123');
    await steps.tap('Masuk');
    await find('Masuk', true).waitFor({ state: 'hidden' });
  },
  see: (words) => page.getByText(words).filter({ visible: true }).first().waitFor(),
  run: (code) => page.evaluate(code),
  scroll: async (points) => {
    await page.mouse.move(195, 500);
    await page.mouse.wheel(0, Number(points));
  },
  wait: (ms) => page.waitForTimeout(Number(ms)),
};

try {
  await steps.open(path);
  await settled();
  for (const { kind, name, value } of tokens) {
    if (kind !== 'option' || !(name in steps)) continue;
    await steps[name](value);
    await settled();
  }
} catch (error) {
  console.log(error.message);
  process.exitCode = 1;
}
if (values['large-text']) await page.evaluate(enlargeTexts);
if (values.full) {
  // The app scrolls inside the page: a taller phone shows all of it.
  const hidden = await page.evaluate(() =>
    Math.max(
      ...[...document.querySelectorAll('*')].map((one) => one.scrollHeight - one.clientHeight),
    ),
  );
  const { width } = page.viewportSize();
  await page.setViewportSize({ width, height: 844 + Math.min(hidden, 8000) });
  await settled();
}
await page.screenshot({ path: file });
await browser.close();
console.log(`${page.url()} → ${file}`);
