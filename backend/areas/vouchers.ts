import type { DealsType, VoucherDeal } from '@/types/voucher';
import { type Answers, Refusal } from '../answer';
import { isPassword } from '../password';
import { banks, redeemableVouchers, STORE_TERMS } from '../samples/vouchers';
import type { SampleState } from '../state';
import type { StoredDeal, Wallet } from '../stored';
import { timeText } from '../time';
import { confirmCode, sendCode } from './codes';
import { customerOf, isPaidMember } from './customers';
import { walletOf } from './wallet';

const DEALS_ON_PAGE = 6;
const WRONG_PASSWORD = 'Kata sandi yang Anda masukkan salah';

/** The purpose of the code that confirms a new bank account. */
const REFUND = 'refund';

const remainingQuota = (deal: VoucherDeal, type: DealsType) =>
  type === 'online'
    ? deal.online_quota - deal.claimed_online_quota
    : deal.offline_quota - deal.claimed_offline_quota;

function findDeal(state: SampleState, id: number | string): StoredDeal {
  const deal = state.deals[id];
  if (!deal) throw new Refusal('Voucher tidak ditemukan');
  return deal;
}

function intoWallet(wallet: Wallet, deal: StoredDeal, type: DealsType) {
  const { amount, ...deals_data } = deal;
  if (type === 'online')
    wallet.online.unshift({
      voucher_code: `ON${deal.voucher_deals_id}`,
      voucher_code_title: deal.title,
      voucher_amount: amount,
      voucher_type: 'Online Deals',
      voucher_category: 'mine',
      expired_date: deal.expired_at,
      snk: 'Berlaku satu kali untuk belanja di aplikasi.',
      deals_data,
    });
  else
    wallet.store.unshift({
      vouchercode: `ST${deal.voucher_deals_id}`,
      voucher_category: 'store_voucher_deals',
      amount,
      expired_date: deal.expired_at,
      type: 'Voucher Toko',
      tnc: STORE_TERMS,
      deals_data,
    });
}

export const voucherAnswers = {
  getBankAccounts: ({ state, customerId }) => state.bankAccounts[Number(customerId)] ?? [],
  getBanks: () => banks,

  sendRefundOtp: ({ values: [{ phone }], ...call }) => {
    if (customerOf(call).profile.phone !== phone)
      throw new Refusal('Nomor HP tidak sesuai dengan akun Anda');
    sendCode(call.state, phone, REFUND);
    return null;
  },

  addBankAccount: ({ values: [{ otp, password, ...account }], state, customerId }) => {
    if (!/^\d{6,20}$/.test(account.account_number)) throw new Refusal('Nomor rekening tidak valid');
    const { profile, password: storedPassword } = customerOf({ state, customerId });
    if (!isPassword(password, storedPassword)) throw new Refusal(WRONG_PASSWORD);
    confirmCode(state, profile.phone ?? '', REFUND, otp);
    const accounts = state.bankAccounts[profile.customer_id] ?? [];
    const newAccount = {
      ...account,
      customer_rekening_id: 301 + Object.values(state.bankAccounts).flat().length,
    };
    state.bankAccounts[profile.customer_id] = [...accounts, newAccount];
    return newAccount;
  },

  cashOutVoucher: ({ values: [refund], state, customerId }) => {
    if (!isPassword(refund.password, customerOf({ state, customerId }).password))
      throw new Refusal(WRONG_PASSWORD);
    const voucher = walletOf(state, customerId).online.find(
      ({ voucher_code }) => voucher_code === refund.voucherCode,
    );
    if (!voucher?.is_refundable || voucher.is_refunded)
      throw new Refusal('Voucher ini tidak dapat dicairkan');
    const accounts = state.bankAccounts[Number(customerId)] ?? [];
    if (!accounts.some((each) => each.customer_rekening_id === Number(refund.accountId)))
      throw new Refusal('Rekening tidak ditemukan');
    voucher.is_refunded = true;
    return { refund_no: `CO-${voucher.voucher_code}` };
  },

  getRedeemableVouchers: () => redeemableVouchers,

  getVoucherDeals: ({ values: [page], state }) => {
    const deals = Object.values(state.deals);
    const start = (Number(page) - 1) * DEALS_ON_PAGE;
    return {
      deals_data: deals.slice(start, start + DEALS_ON_PAGE),
      max_page: Math.ceil(deals.length / DEALS_ON_PAGE),
    };
  },

  getVoucherDeal: ({ values: [id], state }) => findDeal(state, id),

  claimVoucherDeal: ({ values: [{ voucher_deals_id, type }], state, customerId, now }) => {
    const deal = findDeal(state, voucher_deals_id);
    const wallet = walletOf(state, customerId);
    const walletVouchers = type === 'online' ? wallet.online : wallet.store;
    if (deal.expired_at < timeText(now)) throw new Refusal('Masa berlaku voucher sudah habis');
    if (deal.user_type === 1 && !isPaidMember(state, customerId))
      throw new Refusal('Voucher ini khusus untuk member berbayar');
    if (
      walletVouchers.some(
        ({ deals_data }) => deals_data?.voucher_deals_id === deal.voucher_deals_id,
      )
    )
      throw new Refusal('Anda sudah mengklaim voucher ini');
    if (remainingQuota(deal, type) <= 0) throw new Refusal('Kuota voucher sudah habis');
    if (type === 'online') deal.claimed_online_quota += 1;
    else deal.claimed_offline_quota += 1;
    intoWallet(wallet, deal, type);
    return null;
  },

  getDealUsage: ({ values: [code], state }) => {
    const transDate = state.usedVouchers[code];
    return transDate
      ? { hasError: 'true', transDate, errMsg: 'Voucher sudah digunakan' }
      : { hasError: 'false', transDate: '', errMsg: '' };
  },
} satisfies Answers;
