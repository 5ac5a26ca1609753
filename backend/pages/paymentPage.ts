import { createHash } from 'node:crypto';
import { Hono } from 'hono';
import { html } from 'hono/html';
import { findPayment, type Payment } from '../areas/payments';
import type { SampleState } from '../state';
import { billLines, servicePage } from './servicePage';

const methods = [
  ['bca', 'BCA Virtual Account'],
  ['qris', 'QRIS'],
  ['credit_card', 'Kartu kredit / debit'],
  ['declined', 'Kartu yang ditolak bank'],
] as const;

const ROOT = '/payment/checkout';

const notices: Record<string, ReturnType<typeof html>> = {
  refused: html`<p class="refused" role="alert">Bank menolak pembayaran ini. Coba metode lain.</p>`,
  changed: html`<p class="note" role="alert">
    Tagihan ini baru saja berubah. Periksa kembali sebelum membayar.
  </p>`,
};

/**
 * A hash of the bill. The page sends it back with the payment, so that a bill that has changed in
 * the meantime isn't charged.
 */
const codeOf = ({ lines, fees, total }: Payment) =>
  createHash('sha256')
    .update(JSON.stringify([lines, fees, total]))
    .digest('hex')
    .slice(0, 16);

const checkout = (payment: Payment, notice = '') =>
  servicePage(
    'Pembayaran',
    html`<h1>Ringkasan belanja</h1>
      ${billLines(payment)}
      ${notices[notice]}
      <form method="post" onsubmit="this.elements.pay.disabled = true">
        <input type="hidden" name="bill" value="${codeOf(payment)}" />
        <fieldset>
          <legend>Metode pembayaran</legend>
          ${methods.map(
            ([value, name], index) =>
              html`<label>
                <input type="radio" name="method" value="${value}" ${index ? '' : 'checked'} />${name}
              </label>`,
          )}
        </fieldset>
        <button name="pay">Bayar sekarang</button>
      </form>
      <a class="leave" href="${ROOT}/left">Batalkan pembayaran</a>`,
  );

/** Stands in for the payment service's page, on which shoppers pay for a cart or an order. */
export function paymentPage(sample: { state: SampleState }, clock: () => Date) {
  const pages = new Hono();

  pages.get('/finish', (context) =>
    context.html(servicePage('Pembayaran', html`<h1>Pembayaran berhasil</h1>`)),
  );
  pages.get('/left', (context) =>
    context.html(servicePage('Pembayaran', html`<h1>Pembayaran dibatalkan</h1>`)),
  );

  pages.on(['GET', 'POST'], '/', async (context) => {
    const { cart_id = '', notice } = context.req.query();
    const payment = findPayment(sample.state, cart_id);
    const finish = (order: string) => context.redirect(`${ROOT}/finish?order_id=${order}`, 303);
    const paidOrder = sample.state.paid[cart_id];
    if (!payment && paidOrder) return finish(paidOrder);
    if (!payment)
      return context.html(
        servicePage('Pembayaran', html`<h1>Pembayaran ini sudah tidak berlaku</h1>`),
        404,
      );
    if (context.req.method === 'GET') return context.html(checkout(payment, notice));
    const { method, bill } = await context.req.parseBody();
    const askAgain = (reason: keyof typeof notices) =>
      context.redirect(`${ROOT}?cart_id=${encodeURIComponent(cart_id)}&notice=${reason}`, 303);
    if (bill !== codeOf(payment)) return askAgain('changed');
    if (method === 'declined') return askAgain('refused');
    const order = payment.pay(String(method), clock());
    sample.state.paid[cart_id] = order;
    return finish(order);
  });

  return pages;
}
