import { chromium } from 'playwright-core';
import { findChromium } from '../lib/chromium.mjs';
import { chromiumFlags, phone, phoneAfterFirstLaunch } from '../lib/phone.mjs';

/** Saves a picture of a page of the running app, after these steps. */
export async function lookInBrowser([path, file], steps, size, values) {
  const origin = `http://localhost:${values.port ?? process.env.PORT ?? 8080}`;
  const browser = await chromium.launch({
    executablePath: await findChromium(),
    args: chromiumFlags,
  });
  const page = await (
    await browser.newContext(values['first-launch'] ? phone : phoneAfterFirstLaunch(origin))
  ).newPage();
  page.setDefaultTimeout(10_000);
  await page.setViewportSize(size);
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

  const act = {
    open: (address) => page.goto(new URL(address, origin).href),
    tap: async (name) => ((await find(name, true).count()) ? find(name, true) : find(name)).tap(),
    type: (value) => {
      const [label, ...rest] = value.split('=');
      return page.getByLabel(label).or(page.getByPlaceholder(label)).first().fill(rest.join('='));
    },
    'sign-in': async (account) => {
      await page.evaluate(() => localStorage.setItem('@profile', 'true'));
      await act.tap('Profile');
      await act.type(`Email atau nomor HP=${account}`);
      await act.type('Kata sandi=rumahku123');
      await act.tap('Masuk');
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
    await act.open(path);
    await settled();
    for (const { name, value } of steps) {
      await act[name](value);
      await settled();
    }
  } catch (error) {
    console.log(error.message);
    process.exitCode = 1;
  }
  if (values.full) {
    // The app scrolls inside the page, so a taller window is needed to show all of it.
    const hidden = await page.evaluate(() =>
      Math.max(
        ...[...document.querySelectorAll('*')]
          // Screens below the one in front are still in the page, and may be longer.
          .filter((one) => one.checkVisibility({ visibilityProperty: true }))
          .map((one) => one.scrollHeight - one.clientHeight),
      ),
    );
    await page.setViewportSize({ ...size, height: size.height + Math.min(hidden, 8000) });
    await settled();
  }
  await page.screenshot({ path: file });
  await browser.close();
  console.log(`${page.url()} → ${file}`);
}
