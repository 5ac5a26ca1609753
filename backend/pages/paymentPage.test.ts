import { connect } from '../connect';

const backend = connect(() => new Date('2026-01-05T03:00:00Z'));
const ROOT = 'http://localhost/payment/checkout';
const API = 'http://localhost/api/domvela';
const REORDER = `${API}/order/moved`;

const send = async (address: string, data: unknown, token = '') => {
  const headers = { authorization: `Bearer ${token}` };
  return (await fetch(address, { method: 'POST', headers, body: JSON.stringify({ data }) })).json();
};

async function signIn(): Promise<string> {
  const account = { email: 'rina@example.test', password: 'rumahku123' };
  return (await send(`${API}/customer/login`, account)).data.access_token;
}

async function pay(id: string, method = 'bca') {
  const page = await (await fetch(`${ROOT}?cart_id=${id}`)).text();
  const [, bill = ''] = /name="bill" value="(\w+)"/.exec(page) ?? [];
  const body = new URLSearchParams({ method, bill });
  const answer = await fetch(`${ROOT}?cart_id=${id}`, { method: 'POST', body });
  return answer.headers.get('location') ?? answer.status;
}

beforeEach(() => backend.reset());

test('bills and invoices add up to their totals, with delivery fees and vouchers', async () => {
  const { orders } = await backend.data();
  const unpaidOrders = Object.values(orders).filter(
    ({ payment, status }) => payment.status === 'pending' && status !== 'expire',
  );
  const invoices = Object.values(orders).map(
    ({ order_no, customer, print_token }) =>
      `/m/print-order?${new URLSearchParams({ orderId: order_no, email: customer.email, print_token })}`,
  );
  for (const address of [
    ...unpaidOrders.map(({ cart_id }) => `${ROOT}?cart_id=${cart_id}`),
    ...invoices,
  ]) {
    const page = await (await fetch(new URL(address, ROOT))).text();
    const amounts = [...page.matchAll(/<dd>Rp\s(-?)([\d.]+)/g)].map(([, sign, digits]) =>
      Number(`${sign}${digits?.replaceAll('.', '')}`),
    );
    const total = amounts.pop();
    expect(amounts.reduce((sum, amount) => sum + amount, 0)).toBe(total);
  }
  expect(unpaidOrders.some(({ discount_amount }) => discount_amount > 0)).toBe(true);
});

test('an unpaid order can be paid once, by any method; its link then shows the result', async () => {
  const no = 'UVR260001';
  const { cart_id } = (await backend.data()).orders[no] ?? {};
  expect(await pay(`${cart_id}`, 'declined')).toBe(
    `/payment/checkout?cart_id=${cart_id}&notice=refused`,
  );
  expect(await pay(`${cart_id}`, 'qris')).toBe(`/payment/checkout/finish?order_id=${no}`);
  expect((await backend.data()).orders[no]).toMatchObject({
    status: 'processing',
    payment: { status: 'paid', method: 'qris' },
    has_changed_payment: 1,
  });
  expect(await pay(`${cart_id}`)).toBe(`/payment/checkout/finish?order_id=${no}`);
  expect((await backend.data()).orders[no]).toMatchObject({ has_changed_payment: 1 });
});

test('a moved order is delivered once its fee is paid', async () => {
  const order = (await backend.data()).orders.UVR260014;
  const query = { invoice_no: order?.shipment[0]?.invoice_no, email: order?.customer.email };
  const choice = await send(`${REORDER}/choice`, { ...query, action: 'delivery' });
  const { data } = await send(`${REORDER}/cart`, query);
  const no = choice.data.new_order_no;
  expect(await pay(data.cart_id)).toBe(`/payment/checkout/finish?order_id=${no}`);
  expect((await backend.data()).orders[no]).toMatchObject({
    grand_total: (order?.shipment[0]?.total ?? 0) + choice.data.shipping_amount,
    shipment: [{ shipment_status: 'new', details: [{ delivery_method: 'store_fulfillment' }, {}] }],
  });
});

test('a cancelled order is neither paid nor moved', async () => {
  const token = await signIn();
  const { UVR260001: unpaidOrder, UVR260014: movedOrder } = (await backend.data()).orders;
  const query = {
    invoice_no: movedOrder?.shipment[0]?.invoice_no,
    email: movedOrder?.customer.email,
  };
  const { data: fee } = await send(`${REORDER}/cart`, query);
  for (const order of [unpaidOrder, movedOrder])
    await send(`${API}/order/cancel`, { order_no: order?.order_no }, token);
  expect(await pay(`${unpaidOrder?.cart_id}`)).toBe(404);
  expect(await pay(fee.cart_id)).toBe(404);
  expect(await send(`${REORDER}/choice`, { ...query, action: 'pickup' })).toMatchObject({
    error: true,
  });
});

test('each order has a number of its own, and what was added during a payment stays in the cart', async () => {
  const token = await signIn();
  const { order_no, shipment, customer } = (await backend.data()).orders.UVR260014 ?? {};
  const query = { invoice_no: shipment?.[0]?.invoice_no, email: customer?.email };
  const { data: choice } = await send(`${REORDER}/choice`, { ...query, action: 'delivery' });

  const sku = shipment?.[0]?.details[0]?.sku ?? '';
  const add = async (minicart_id: string, qty_ordered: number): Promise<string> => {
    const items = [{ sku, qty_ordered, is_checked: true, shipping: {} }];
    return (await send(`${API}/cart/minicart/items`, { minicart_id, items })).data.minicart_id;
  };
  const minicart_id = await add('', 1);
  const { data: handover } = await send(`${API}/cart/process`, { minicart_id }, token);
  await add(minicart_id, 2);
  const cartPayment = await pay(handover.payment_cart_id);

  const { data: fee } = await send(`${REORDER}/cart`, query);
  const feePayment = await pay(fee.cart_id);
  expect(feePayment).toContain(choice.new_order_no);
  expect(new Set([cartPayment, feePayment, order_no]).size).toBe(3);
  expect((await backend.data()).carts[minicart_id]?.items).toMatchObject([{ sku, qty_ordered: 2 }]);
});

test('stamps pay for one piece and come back when it is removed; others keep their price', async () => {
  const token = await signIn();
  const stamps = async () => (await backend.data()).customers[1001]?.stamps;
  const before = await stamps();
  const program = await (await fetch(`${API}/stamps/program`)).json();
  const [{ sku, price, discount, ...stamp }] = program.data.items;
  const pieces = [{ sku, qty_ordered: 2, is_checked: true, shipping: {} }];
  const { data: cart } = await send(`${API}/cart/minicart/items`, {
    minicart_id: '',
    items: pieces,
  });
  const exchange = { stamp, cart: { sku, minicart_id: cart.minicart_id } };
  await send(`${API}/otp/stampExchange/send`, exchange, token);
  await send(`${API}/otp/stampExchange/confirm`, { ...exchange, otp: '123456' }, token);
  const [normalLine, stampedLine] = (await backend.data()).carts[cart.minicart_id]?.items ?? [];
  expect(normalLine).toMatchObject({ qty_ordered: 2, prices: cart.items[0].prices });
  expect(stampedLine).toMatchObject({ qty_ordered: 1, row_total: price - discount });
  expect(await stamps()).toBeLessThan(before ?? 0);
  const { digital_stamp } = stampedLine ?? {};
  const removal = { minicart_id: cart.minicart_id, items: [{ sku, digital_stamp }] };
  const { data: remainingCart } = await send(`${API}/cart/minicart/items/delete`, removal);
  expect(remainingCart.items).toHaveLength(1);
  expect(await stamps()).toBe(before);
});
