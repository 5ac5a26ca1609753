import { isRefused, successWith } from '@/http/outcome';
import { sendOnce } from '@/http/sendOnce';
import type { ApiResponse } from '@/types/api';
import type { Id } from '@/types/readers';
import type { DealsType } from '@/types/voucher';
import type { ApiClient } from './ApiClient';

/** A voucher in the customer's wallet: in the one for the stores, or in the one for the app. */
interface WalletVoucher {
  code: string;
  amount: number;
  /** The deal that it comes from. */
  deal?: Id;
}

async function readWallet(api: ApiClient, type: DealsType): Promise<ApiResponse<WalletVoucher[]>> {
  if (type === 'online') {
    const response = await api.getOnlineVouchers();
    const vouchers = response.data?.data?.voucher_list.map(
      ({ voucher_code, voucher_amount, deals_data }) => ({
        code: voucher_code,
        amount: voucher_amount,
        deal: deals_data?.voucher_deals_id,
      }),
    );
    return { ...response, data: { ...response.data, data: vouchers } };
  }
  const response = await api.getMemberVouchers();
  const vouchers = response.data?.data?.arrvoucher.map(({ vouchercode, amount, deals_data }) => ({
    code: vouchercode,
    amount: Number(amount),
    deal: deals_data?.voucher_deals_id,
  }));
  return { ...response, data: { ...response.data, data: vouchers } };
}

interface VoucherChange<Answer> {
  type: DealsType;
  names: string[];
  choice: unknown;
  isGrave?: boolean;
  /** Non-members may be refused a wallet, but can claim the deals that are for everybody. */
  mayLackWallet?: boolean;
  isWanted: (voucher: WalletVoucher) => boolean;
  send: () => Promise<ApiResponse<Answer>>;
  /** The answer to return when the real one was lost. */
  answerFor: (voucher_code: string) => Answer;
}

/** Gets a voucher only once: after a lost answer, a new one in the wallet proves the success. */
export const getNewVoucher = <Answer>(
  api: ApiClient,
  { type, mayLackWallet, isWanted, answerFor, ...change }: VoucherChange<Answer>,
) =>
  sendOnce<WalletVoucher[], Answer>({
    ...change,
    before: async () => {
      const wallet = await readWallet(api, type);
      return mayLackWallet && isRefused(wallet) ? successWith([]) : wallet;
    },
    read: () => readWallet(api, type),
    find: (now = [], before = []) => {
      const knownCodes = before.map(({ code }) => code);
      const newVoucher = now.find((each) => isWanted(each) && !knownCodes.includes(each.code));
      return newVoucher && answerFor(newVoucher.code);
    },
    shownIn: 'voucher Anda',
  });
