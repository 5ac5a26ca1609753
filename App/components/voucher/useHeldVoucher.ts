import { useAppSelector, useFresh } from '@/store/hooks';
import UserActions from '@/store/user';
import type { OnlineVoucher } from '@/types/voucher';

/** A voucher as the wallet shows it by now: it may have been paid out since a page was opened with it. */
export function useHeldVoucher(opened?: OnlineVoucher) {
  useFresh(UserActions.userOnlineVoucherRequest);
  const wallet = useAppSelector(({ user }) => user.onlineVoucher?.voucher_list);
  return wallet?.find(({ voucher_code }) => voucher_code === opened?.voucher_code) ?? opened;
}
