import { Hono } from 'hono';
import { html } from 'hono/html';
import { findOrder, isBought, itemsOf } from '../areas/storedOrder';
import type { SampleState } from '../state';
import { row, servicePage } from './servicePage';

/** An order's invoice as a page to print, for whoever has the order's own token. */
export function invoicePage(sample: { state: SampleState }) {
  return new Hono().get('/', (context) => {
    const { orderId = '', email = '', print_token } = context.req.query();
    const order = findOrder(sample.state, orderId, email);
    if (!order || order.print_token !== print_token)
      return context.html(servicePage('Invoice', html`<h1>Invoice tidak ditemukan</h1>`), 404);
    const items = itemsOf(order).filter(isBought);
    const fees = order.shipment.reduce((sum, one) => sum + one.biaya_kirim + one.biaya_layanan, 0);
    return context.html(
      servicePage(
        `Invoice ${order.order_no}`,
        html`<h1>Invoice ${order.order_no}</h1>
          <p>${order.created_at}</p>
          <dl class="lines">
            ${items.map(({ name, qty_ordered, selling_price }) =>
              row(`${qty_ordered} x ${name}`, qty_ordered * Number(selling_price)),
            )}
            ${row('Biaya kirim dan layanan', fees)} ${row('Total', order.grand_total, 'total')}
          </dl>
          <button onclick="print()">Cetak</button>`,
      ),
    );
  });
}
