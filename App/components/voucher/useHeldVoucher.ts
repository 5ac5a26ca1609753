import { useAppSelector, useRefetchOnAppReturn } from '@/store/hooks';
import UserActions from '@/store/user';
import type { OnlineVoucher } from '@/types/voucher';

export const VOUCHER_GONE = 'Voucher ini sudah dipakai, ditukar, atau habis masa berlakunya.';

/**
 * The current state of the voucher that a page was opened with: since then it may have been paid
 * out, or be gone.
 */
export function useHeldVoucher(openedVoucher?: OnlineVoucher) {
  useRefetchOnAppReturn(UserActions.userOnlineVoucherRequest);
  const wallet = useAppSelector(({ user }) => user.onlineVoucher?.voucher_list);
  const walletVoucher = wallet?.find(
    ({ voucher_code }) => voucher_code === openedVoucher?.voucher_code,
  );
  return { voucher: walletVoucher ?? openedVoucher, isGone: Boolean(wallet && !walletVoucher) };
}
