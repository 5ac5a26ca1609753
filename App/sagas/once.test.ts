import type { Action } from 'redux';
import { failureOf } from '@/http/outcome';
import { cancelOrder } from '@/screens/orders/cancellation/cancelOrder';
import { PAID_OUT } from '@/shop/refund';
import AddressActions from '@/store/address';
import CreditCardActions from '@/store/creditCard';
import DigitalStampActions from '@/store/digistamp';
import MembershipActions from '@/store/membership';
import OtpActions from '@/store/otp';
import ReorderActions from '@/store/reorder';
import ReviewActions from '@/store/reviewRating';
import VoucherActions from '@/store/voucher';
import type { OnlineOrder } from '@/types/order';
import { productAt } from '../../backend/samples/goods';
import type { SampleState } from '../../backend/state';
import { addressForm, createCustomerStore, otp, password } from '../../scripts/test/customerStore';
import { hurry } from '../../scripts/test/hurry';

hurry();

const { backend, store, ask, until, signIn } = createCustomerStore();
const RINA = 1001;

/** How a change has ended, as its sender hears it: null when it was made. */
type End = (failure: string | null) => void;
const senderOf = (request: (end: End) => Action) => () =>
  new Promise<string | null>((resolve) => {
    store.dispatch(request(resolve));
  });

const refund = {
  voucherCode: 'RFD-7K2M',
  password,
  termsFlag: true,
  accountName: '',
  accountNumber: '',
  accountId: 301,
  phone: '',
};
const review = {
  invoice_no: 'INV2600091',
  sku: productAt(0).sku,
  rating: 4,
  description: 'Kokoh',
  review_tags: [],
  review_images: [],
};
const order = { order_no: 'UVR260001', customer: { email: 'rina@example.test' } } as OnlineOrder;
const cancel = async () => {
  const reason = { reason: 'Berubah pikiran', is_other_reason: false };
  return failureOf(await cancelOrder({ seen: order, reason, onPaid() {} }));
};

test.each<
  [
    string,
    string,
    () => Promise<string | null>,
    (data: SampleState) => unknown,
    foundOut?: string | null,
  ]
>([
  [
    'a deal is claimed',
    '/api/domvela/voucher/deals/claim',
    senderOf((end) => VoucherActions.claimDealsRequest(801, 'offline', end)),
    ({ wallets }) => wallets[RINA]?.store.length,
  ],
  [
    'a voucher is turned into stamps',
    '/api/domvela/stamps/voucher',
    senderOf((end) =>
      DigitalStampActions.exchangeVoucherToStampRequest({ voucher_code: 'STP-10' }, end),
    ),
    ({ customers }) => customers[RINA]?.stamps,
  ],
  [
    'points buy a voucher',
    '/api/domvela/otp/redeemVoucher/confirm',
    senderOf((end) => OtpActions.otpVerifyVoucherRequest({ voucher_code: 'V50', otp }, end)),
    ({ customers }) => customers[RINA]?.points.length,
  ],
  [
    'a voucher is paid out',
    '/api/domvela/voucher/cash-out',
    senderOf((end) => VoucherActions.submitRefundRequest(refund, false, end)),
    ({ wallets }) => wallets[RINA]?.online.filter(({ is_refunded }) => is_refunded).length,
    PAID_OUT,
  ],
  [
    'a card is deleted',
    '/api/domvela/customer/card/delete',
    senderOf((end) =>
      CreditCardActions.creditCardDeleteRequest(
        { customer_id: RINA, masked_card: '48111111-1114' },
        end,
      ),
    ),
    ({ customers }) => customers[RINA]?.cards.length,
  ],
  [
    'a member card is replaced',
    '/api/domvela/membership/link',
    senderOf((end) =>
      MembershipActions.retrieveMembership(
        { company_id: 'NWK', member_id: 'NDR0001002', member_pass: '654321' },
        { group: { NWK: 'NDR0001002' } },
        end,
      ),
    ),
    ({ customers }) => customers[RINA]?.profile.group?.NWK,
  ],
  [
    'an order is cancelled',
    '/api/domvela/order/cancel',
    cancel,
    ({ orders }) => orders[order.order_no]?.status,
  ],
  [
    'a moved order is paid back',
    '/api/domvela/order/moved/choice',
    senderOf((end) =>
      ReorderActions.confirmationRequest(
        { invoice_no: 'INV2600141', email: order.customer.email, action: 'refund' },
        end,
      ),
    ),
    ({ orders }) => orders.UVR260014?.shipment[0]?.shipment_status,
  ],
  [
    'a purchase is reviewed',
    '/reviews/wapi-review/product/review',
    senderOf((end) => ReviewActions.insertReviewProductRequest(review, 0, end)),
    ({ reviews }) => Object.keys(reviews).length,
  ],
])(
  '%s once: not made when it never arrived, made when only its answer is lost',
  async (_, path, change, valueIn, foundOut = null) => {
    await signIn('rina@example.test');
    await backend.patch({ codes: { '081200000001:redeemVoucher': true } });
    const before = valueIn(await backend.data());
    await backend.rule({ path, times: 1, drop: true });
    expect(await change()).toMatch('belum tersimpan');
    expect(valueIn(await backend.data())).toBe(before);

    await backend.lose(path);
    expect(await change()).toBe(foundOut);
    expect(valueIn(await backend.data())).not.toBe(before);
    const requests = (await backend.requests()).filter((request) => request.path === path);
    expect(requests).toHaveLength(2);
  },
);

test.each([
  [{}, true, null],
  [{ error: false, message: 'Pesanan sudah dikemas' }, false, 'Pesanan sudah dikemas'],
])('an order tells whether it is cancelled where the answer is %j', async (body, isServed, end) => {
  await signIn('rina@example.test');
  await backend.rule({ path: '/api/domvela/order/cancel', body, isServed });
  expect(await cancel()).toBe(end);
  // The app looks only as long as the order may be out of date.
  const requests = (await backend.requests()).map(({ path }) => path);
  expect(requests.length - requests.lastIndexOf('/api/domvela/order/cancel')).toBeLessThan(4);
});

test('a cancellation that the order shows late counts as made', async () => {
  await signIn('rina@example.test');
  const data = (await backend.data()).orders[order.order_no];
  const body = { message: 'Pesanan dibatalkan' };
  await backend.rule({ path: '/api/domvela/order/cancel', body, isServed: true });
  await backend.rule({
    method: 'GET',
    path: '/api/domvela/order/',
    times: 2,
    body: { error: null, data },
  });
  expect(await cancel()).toBeNull();
});

test.each([
  ['the same one, tidied', 'Jl Melati No 4/12', null],
  ['another one in the same building', 'Jl. Melati no. 41/2', 'belum tersimpan'],
])('after a lost answer, a new address is compared with %s', async (_, full_address, end) => {
  await signIn('rina@example.test');
  const typedAddress = {
    ...addressForm(RINA, 'Rumah Ibu'),
    first_name: 'Siti',
    last_name: 'Aminah',
    full_address: 'Jl. Melati no. 4/12',
    geolocation: '-6.17539212,106.82715312',
  };
  const keptAddress = {
    ...typedAddress,
    address_id: 900,
    first_name: 'SITI AMINAH',
    last_name: '',
    phone: '+6281200000002',
    full_address,
    geolocation: '-6.175392,106.827153',
  };
  const path = '/api/domvela/customer/address';
  await backend.rule({ path: `${path}/list`, body: { error: null, data: [keptAddress] } });
  await backend.rule({ path, drop: true });
  const save = senderOf((callback) => AddressActions.addressCreateRequest(typedAddress, callback));
  expect(await save()).toEqual(end && expect.stringMatching(end));
});

test('a new address is shown, though the first look after it still gets the old ones', async () => {
  await signIn('rina@example.test');
  const data = await ask(AddressActions.addressRequest(), ({ address }) => address.data);
  const path = '/api/domvela/customer/address/list';
  await backend.rule({ path, times: 1, body: { error: null, data } });
  const form = addressForm(RINA, 'Kantor');
  expect(
    await senderOf((callback) => AddressActions.addressCreateRequest(form, callback))(),
  ).toBeNull();
  await until(({ address }) => address.data?.length === data.length + 1);
});

test('a voucher of another amount, from another device, is not taken for the one that never came', async () => {
  await signIn('rina@example.test');
  await ask(
    OtpActions.otpVoucherRequest({ voucherCode: 'V50', nominal: 50_000 }),
    ({ otp: flow }) => flow.successVoucher,
  );
  await backend.rule({
    path: '/api/domvela/otp/redeemVoucher/confirm',
    times: 1,
    delayMs: 100,
    drop: true,
  });
  const purchase = senderOf((end) =>
    OtpActions.otpVerifyVoucherRequest({ voucher_code: 'V50', otp }, end),
  )();
  await new Promise((resolve) => setTimeout(resolve, 50));
  const { store: heldVouchers = [] } = (await backend.data()).wallets[RINA] ?? {};
  const otherVoucher = {
    ...heldVouchers[0],
    vouchercode: 'OTHER',
    amount: 25_000,
    deals_data: null,
  };
  await backend.patch({ wallets: { [RINA]: { store: [otherVoucher, ...heldVouchers] } } });
  expect(await purchase).toMatch('belum tersimpan');
});

test('a member claims nothing while the wallet is refused: an earlier voucher could pass for the new one', async () => {
  await signIn('rina@example.test');
  const body = { error: true, message: 'Terjadi kesalahan' };
  await backend.rule({ path: '/api/domvela/membership/vouchers', times: 1, body });
  const claim = senderOf((end) => VoucherActions.claimDealsRequest(810, 'offline', end));
  expect(await claim()).toBe(body.message);
});

test('points are spent once, though the wallet is refused after a lost answer', async () => {
  await signIn('rina@example.test');
  const countPoints = async () => (await backend.data()).customers[RINA]?.points.length ?? 0;
  const before = await countPoints();
  const buy = async (code: string) => {
    await backend.patch({ codes: { '081200000001:redeemVoucher': true } });
    return senderOf((end) =>
      OtpActions.otpVerifyVoucherRequest({ voucher_code: 'V50', otp: code }, end),
    )();
  };
  await until(({ user }) => !user.fetchingVoucher);
  // The app can read the wallet before the purchase, but not after it.
  const path = '/api/domvela/membership/vouchers';
  await backend.rule({ path, times: 1, isServed: true });
  await backend.rule({ path, body: { error: true, message: 'Terjadi kesalahan' } });
  await backend.lose('/api/domvela/otp/redeemVoucher/confirm');
  expect(await buy(otp)).toMatch('periksa voucher Anda');
  expect(await buy(otp)).toBe('Terjadi kesalahan');
  await backend.clearRules();
  // With a new code, the app finds the voucher and sends nothing, so the code needn't be right.
  expect(await buy('654321')).toBeNull();
  expect(await countPoints()).toBe(before + 1);
});
