import { chromium } from 'playwright-core';
import { findChromium } from '../../lib/chromium.mjs';
import { chromiumFlags } from '../../lib/phone.mjs';
import { fontFaces } from '../../nodePhone/layout/fonts.mjs';
import { isWindow } from '../../nodePhone/layout/kinds.mjs';
import { createLayout } from '../../nodePhone/layout/layout.mjs';
import { layoutStyles } from '../../nodePhone/layout/styles.mjs';
import { browserMarkup, PLAIN_STYLES } from './browserMarkup.mjs';

/** Whether the difference between two lengths is large enough to see. */
const differ = (one, other) => Math.abs(one - other) > Math.max(4, one / 50);
const wordsIn = ({ name, props, children }) =>
  name === 'RCTRawText' ? props.text : children.map(wordsIn).join(' ');

function describe(view, [relation, one, other]) {
  const styles = JSON.stringify(Object.fromEntries(layoutStyles(view.props)));
  const lengths = `${one.map(Math.round).join(' × ')} on phones, ${other.map(Math.round).join(' × ')}`;
  return `${view.name} "${wordsIn(view).slice(0, 40)}" ${styles} ${relation} ${lengths} in browsers`;
}

/** Lays out a phone's screens in a browser, to find differences between phones and browsers. */
export async function openBrowser() {
  const browser = await chromium.launch({
    executablePath: await findChromium(),
    args: chromiumFlags,
  });
  const page = await browser.newPage();
  await page.setContent(`<style>${fontFaces()}${PLAIN_STYLES}</style>`);
  await page.evaluate(() => Promise.all([...document.fonts].map((font) => font.load())));

  /** The position and size of each element, in order. */
  const layOut = (markup) =>
    page.evaluate((html) => {
      document.body.innerHTML = html;
      return [...document.querySelectorAll('div, p')].map((element) => {
        const { x, y, width, height } = element.getBoundingClientRect();
        return { x, y, width, height };
      });
    }, markup);

  /** Always compares the layout of iPhones: Android's texts take more room than a browser's. */
  const layouts = new WeakMap();
  const layoutOn = (screen) => {
    if (!layouts.has(screen)) layouts.set(screen, createLayout('ios', screen));
    return layouts.get(screen);
  };

  return {
    async differences({ views, screen }) {
      const layout = layoutOn(screen);
      layout.draw(views());
      await page.setViewportSize({ width: screen.width, height: screen.height });
      const { markup, elementViews } = browserMarkup(views(), layout);
      const rects = await layOut(markup);
      const rectOf = new Map(elementViews.map((view, index) => [view, rects[index]]));

      const differencesIn = (view) => {
        const frame = layout.frameOf(view);
        const rect = rectOf.get(view);
        const inner = view.children.filter((child) => rectOf.has(child));
        const found = inner.flatMap(differencesIn);
        // The size of a view depends on its content, so only the innermost difference is reported.
        if (found.length) return found;
        if (differ(frame.width, rect.width) || differ(frame.height, rect.height))
          return [describe(view, ['is', [frame.width, frame.height], [rect.width, rect.height]])];
        return inner.flatMap((child) => {
          if (isWindow(child)) return [];
          const { x, y } = layout.frameOf(child);
          const [left, top] = [rectOf.get(child).x - rect.x, rectOf.get(child).y - rect.y];
          return differ(x, left) || differ(y, top)
            ? [describe(child, ['lies at', [x, y], [left, top]])]
            : [];
        });
      };
      return views().flatMap(differencesIn);
    },
    close: () => browser.close(),
  };
}
