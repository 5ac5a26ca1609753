import { Hono } from 'hono';
import { html } from 'hono/html';
import { findPayment, type Payment } from '../areas/payments';
import type { SampleState } from '../state';
import { row, servicePage } from './servicePage';

const methods = [
  ['bca', 'BCA Virtual Account'],
  ['qris', 'QRIS'],
  ['credit_card', 'Kartu kredit / debit'],
  ['declined', 'Kartu yang ditolak bank'],
] as const;

const ROOT = '/payment/checkout';

const checkout = ({ lines, fees, total }: Payment, isRefused: boolean) =>
  servicePage(
    'Pembayaran',
    html`<h1>Ringkasan belanja</h1>
      <dl class="lines">
        ${lines.map(({ name, quantity, amount }) => row(`${quantity} x ${name}`, amount))}
        ${Object.entries(fees).map(([name, amount]) => amount !== 0 && row(name, amount))}
        ${row('Total', total, 'total')}
      </dl>
      ${
        isRefused &&
        html`<p class="refused" role="alert">Bank menolak pembayaran ini. Coba metode lain.</p>`
      }
      <form method="post" onsubmit="this.elements.pay.disabled = true">
        <fieldset>
          <legend>Metode pembayaran</legend>
          ${methods.map(
            ([value, name], at) =>
              html`<label>
                <input type="radio" name="method" value="${value}" ${at ? '' : 'checked'} />${name}
              </label>`,
          )}
        </fieldset>
        <button name="pay">Bayar sekarang</button>
      </form>
      <a class="leave" href="${ROOT}/left">Batalkan pembayaran</a>`,
  );

/** The payment service's page, on which a cart or an order is paid, refused or left. */
export function paymentPage(sample: { state: SampleState }, clock: () => Date) {
  const pages = new Hono();

  pages.get('/finish', (context) =>
    context.html(servicePage('Pembayaran', html`<h1>Pembayaran berhasil</h1>`)),
  );
  pages.get('/left', (context) =>
    context.html(servicePage('Pembayaran', html`<h1>Pembayaran dibatalkan</h1>`)),
  );

  pages.on(['GET', 'POST'], '/', async (context) => {
    const { cart_id = '', refused } = context.req.query();
    const payment = findPayment(sample.state, cart_id);
    if (!payment)
      return context.html(
        servicePage('Pembayaran', html`<h1>Pembayaran ini sudah tidak berlaku</h1>`),
        404,
      );
    if (context.req.method === 'GET') return context.html(checkout(payment, !!refused));
    const { method } = await context.req.parseBody();
    if (method === 'declined')
      return context.redirect(`${ROOT}?cart_id=${encodeURIComponent(cart_id)}&refused=1`, 303);
    const order = payment.pay(String(method), clock());
    return context.redirect(`${ROOT}/finish?order_id=${order}`, 303);
  });

  return pages;
}
