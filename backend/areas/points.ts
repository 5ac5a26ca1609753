import { type Answers, type Call, Refusal } from '../answer';
import { redeemableVouchers } from '../samples/vouchers';
import type { StoredCustomer } from '../stored';
import { dayInWords, daysAfter, timeText } from '../time';
import { customerOf } from './customers';
import { walletOf } from './wallet';

type Member = Pick<Call, 'state' | 'customerId' | 'now'>;

const HISTORY_PAGE = 10;
const RUPIAH_FOR_A_POINT = 100;
const VALID_DAYS = 90;

const balanceOf = ({ points }: StoredCustomer): number =>
  points.reduce((sum, { jml_point }) => sum + jml_point, 0);

/** Pays with points. `number` is the receipt's number in the points' history. */
function spendPoints(call: Member, points: number, number: string) {
  const customer = customerOf(call);
  if (!(points > 0) || points > balanceOf(customer))
    throw new Refusal('Maaf, Point Anda Tidak Mencukupi');
  customer.points.unshift({
    receive_no: number,
    createdate: dayInWords(call.now),
    jml_point: -points,
  });
}

const voucherNumber = (call: Member) =>
  `RDM${call.customerId}${String(customerOf(call).points.length + 1).padStart(3, '0')}`;

const offerWith = (isWanted: (offer: (typeof redeemableVouchers)[number]) => boolean) => {
  const offer = redeemableVouchers.find(isWanted);
  if (!offer?.tradepoint) throw new Refusal('Voucher tidak ditemukan');
  return { points: offer.tradepoint, amount: offer.amount };
};

/** Refuses a voucher that can't be bought, before a code is sent. */
export function checkOffer(call: Member, wantedOffer: { voucherId?: string; points?: number }) {
  const offer = offerWith(({ voucherid, tradepoint }) =>
    wantedOffer.voucherId ? voucherid === wantedOffer.voucherId : tradepoint === wantedOffer.points,
  );
  if (offer.points > balanceOf(customerOf(call)))
    throw new Refusal('Maaf, Point Anda Tidak Mencukupi');
  return offer;
}

export function buyStoreVoucher(call: Member, points: number, amount: number): string {
  const vouchercode = voucherNumber(call);
  spendPoints(call, points, vouchercode);
  walletOf(call.state, call.customerId).store.unshift({
    vouchercode,
    voucher_category: 'voucher',
    amount,
    expired_date: timeText(daysAfter(call.now, VALID_DAYS)),
  });
  return vouchercode;
}

export function buyOnlineVoucher(call: Member, points: number, amount: number): string {
  const voucher_code = voucherNumber(call);
  spendPoints(call, points, voucher_code);
  walletOf(call.state, call.customerId).online.unshift({
    voucher_code,
    voucher_code_title: 'Voucher dari poin',
    voucher_amount: amount,
    voucher_type: 'Redeem',
    voucher_category: 'mine',
    expired_date: timeText(daysAfter(call.now, VALID_DAYS)),
    snk: 'Berlaku satu kali untuk belanja di aplikasi.',
  });
  return voucher_code;
}

/** The customer whom the card is connected with, if the passkey is right. */
function cardHolder(call: Member, member_id: string, member_pin: string): Member {
  const card = call.state.memberCards[member_id];
  if (!card || card.passkey !== member_pin || card.customer_id !== call.customerId)
    throw new Refusal('Nomor member atau passkey salah');
  return call;
}

export const pointAnswers = {
  getMemberSummary: (call) => {
    const customer = customerOf(call);
    if (!customer.profile.is_paid_member) throw new Refusal('Anda belum menjadi member');
    const point = balanceOf(customer);
    return {
      point,
      point_amount: point * RUPIAH_FOR_A_POINT,
      tier_description: point > 1000 ? 'Ultimate Member' : 'Regular Member',
      encryptedCard: `${customer.profile.member_detail?.id_card}|${timeText(call.now)}`,
    };
  },

  getMembershipProfile: (call) => ({
    Point_exp: Math.floor(balanceOf(customerOf(call)) / 5),
    // "26/12/31"
    point_exp_date: timeText(daysAfter(call.now, 30)).slice(2, 10).replaceAll('-', '/'),
  }),

  getPointHistory: (call) => {
    const current_page = Number(call.values[0]) || 1;
    const { points } = customerOf(call);
    return {
      rows: points.slice((current_page - 1) * HISTORY_PAGE, current_page * HISTORY_PAGE),
      count: points.length,
      is_last_page: current_page * HISTORY_PAGE >= points.length,
      current_page,
    };
  },

  checkPoints: (call) => {
    const [{ member_id, member_pin }] = call.values;
    return { point: balanceOf(customerOf(cardHolder(call, member_id, member_pin))) };
  },

  redeemPoints: (call) => {
    const [{ member_id, member_pin, balance }] = call.values;
    const points = Number(balance);
    const holder = cardHolder(call, member_id, member_pin);
    return { voucher_code: buyStoreVoucher(holder, points, points * RUPIAH_FOR_A_POINT) };
  },

  getMemberVouchers: ({ state, customerId }) => {
    const { store } = walletOf(state, customerId);
    return {
      arrvoucher: store,
      totamount: store.reduce((sum, { amount }) => sum + Number(amount), 0),
    };
  },

  getOnlineVouchers: ({ state, customerId }) => ({
    voucher_list: walletOf(state, customerId).online,
  }),
} satisfies Answers;
