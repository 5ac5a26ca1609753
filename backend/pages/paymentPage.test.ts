import { connect } from '../connect';

const backend = connect(() => new Date('2026-01-05T03:00:00Z'));
const ROOT = 'http://localhost/payment/checkout';
const REORDER = 'http://localhost/api/domvela/order/moved';

const send = async (address: string, data: unknown) =>
  (await fetch(address, { method: 'POST', body: JSON.stringify({ data }) })).json();

async function pay(id: string, method = 'bca') {
  const page = await (await fetch(`${ROOT}?cart_id=${id}`)).text();
  const [, bill = ''] = /name="bill" value="(\w+)"/.exec(page) ?? [];
  const body = new URLSearchParams({ method, bill });
  const answer = await fetch(`${ROOT}?cart_id=${id}`, { method: 'POST', body });
  return answer.headers.get('location') ?? answer.status;
}

beforeEach(() => backend.reset());

test('the bill of an order adds up, with its delivery and its voucher', async () => {
  const { orders } = await backend.data();
  const waiting = Object.values(orders).filter(({ payment }) => payment.status === 'pending');
  for (const { cart_id } of waiting) {
    const page = await (await fetch(`${ROOT}?cart_id=${cart_id}`)).text();
    const amounts = [...page.matchAll(/<dd>Rp (-?)([\d.]+)/g)].map(([, sign, digits]) =>
      Number(`${sign}${digits?.replaceAll('.', '')}`),
    );
    const total = amounts.pop();
    expect(amounts.reduce((sum, amount) => sum + amount, 0)).toBe(total);
  }
  expect(waiting.some(({ discount_amount }) => discount_amount > 0)).toBe(true);
});

test('an order that waits is paid once, with another method, and found again', async () => {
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
