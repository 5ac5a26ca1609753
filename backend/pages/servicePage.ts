import { html, raw } from 'hono/html';
import { rupiah } from '@/basics/format';
import type { Bill } from '../areas/storedOrder';

type Content = ReturnType<typeof html>;

/** Each page replaces the last one in the browser's history, so that "back" leaves all of them. */
const withoutHistory = raw(`<script>
  addEventListener('submit', async (event) => {
    event.preventDefault();
    const body = new URLSearchParams(new FormData(event.target));
    // When the answer is lost, the page is loaded again and shows the outcome.
    const answer = await fetch(location.href, { method: 'POST', body }).catch(() => null);
    location.replace(answer?.url ?? location.href);
  });
  addEventListener('click', (event) => {
    if (!event.target.href || event.defaultPrevented) return;
    event.preventDefault();
    location.replace(event.target.href);
  });
</script>`);

const row = (name: string, amount: number, kind = '') =>
  html`<div class="${kind}"><dt>${name}</dt><dd>${rupiah(amount)}</dd></div>`;

/** The lines and fees of a bill, and the total. */
export const billLines = ({ lines, fees, total }: Bill) => html`<dl class="lines">
  ${lines.map(({ name, quantity, amount }) => row(`${quantity} x ${name}`, amount))}
  ${Object.entries(fees).map(([name, amount]) => amount !== 0 && row(name, amount))}
  ${row('Total', total, 'total')}
</dl>`;

/** A page of an outside service, such as a bank, which the app shows in a web view. */
export const servicePage = (title: string, content: Content) => html`<!doctype html>
  <html lang="id">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title}</title>
      <style>
        * { box-sizing: border-box; }
        body { margin: 0; padding: 24px 20px; font: 15px/1.5 system-ui, sans-serif; color: #26323f; }
        h1 { margin: 0 0 16px; font-size: 20px; }
        button, .leave { display: block; width: 100%; margin-top: 12px; padding: 14px; border: 0; border-radius: 8px; background: #193e6d; color: #fff; font: inherit; font-weight: 600; text-align: center; text-decoration: none; }
        .leave { background: none; color: #193e6d; }
        .lines { margin: 0 0 20px; padding: 16px; border-radius: 12px; background: #f3f6fa; }
        .lines div { display: flex; justify-content: space-between; gap: 16px; padding: 4px 0; }
        .lines dd { margin: 0; white-space: nowrap; }
        .total { margin-top: 8px; border-top: 1px solid #d5dde7; font-weight: 700; }
        fieldset { margin: 0 0 8px; padding: 0; border: 0; }
        legend { padding: 0 0 8px; font-weight: 600; }
        label { display: flex; align-items: center; gap: 12px; min-height: 48px; padding: 0 16px; border: 1px solid #d5dde7; border-bottom-width: 0; }
        label:first-of-type { border-radius: 12px 12px 0 0; }
        label:last-of-type { border-bottom-width: 1px; border-radius: 0 0 12px 12px; }
        .note { padding: 12px 16px; border-radius: 8px; background: #e5f7ff; }
        .refused { padding: 12px 16px; border-radius: 8px; background: #fdecea; color: #a3261c; }
      </style>
    </head>
    <body>${content}${withoutHistory}</body>
  </html>`;
