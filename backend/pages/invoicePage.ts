import { Hono } from 'hono';
import { html } from 'hono/html';
import { billOf, findOrder } from '../areas/storedOrder';
import type { SampleState } from '../state';
import { billLines, servicePage } from './servicePage';

/** The invoice of an order, as a page to print. Its link needs the token of the order. */
export function invoicePage(sample: { state: SampleState }) {
  return new Hono().get('/', (context) => {
    const { orderId = '', email = '', print_token } = context.req.query();
    const order = findOrder(sample.state, orderId, email);
    if (!order || order.print_token !== print_token)
      return context.html(servicePage('Invoice', html`<h1>Invoice tidak ditemukan</h1>`), 404);
    return context.html(
      servicePage(
        `Invoice ${order.order_no}`,
        html`<h1>Invoice ${order.order_no}</h1>
          <p>${order.created_at}</p>
          ${billLines(billOf(order))}
          <button onclick="print()">Cetak</button>`,
      ),
    );
  });
}
