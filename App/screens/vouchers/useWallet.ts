import { useEffect, useEffectEvent } from 'react';
import { refetchTags } from '@/http/tags';
import { useWhenDue } from '@/kit/clock/useWhenDue';
import { showToast } from '@/kit/toast/toasts';
import { useAppSelector, useLoad } from '@/store/hooks';
import UserActions from '@/store/user';

/** Reloads the vouchers when a screen opens. If that fails, a toast says why they may be stale. */
function useFirstLoad(load: () => Promise<string | null>, isKnown: boolean) {
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const loadFirst = useEffectEvent(async () => {
    const failure = await load();
    if (failure && isKnown) showToast(failure);
  });
  useEffect(() => {
    if (customerId) loadFirst();
  }, [customerId]);
}

/** The vouchers for stores. */
export function useStoreVouchers() {
  const load = useLoad();
  const { voucher, fetchingVoucher, errVoucher } = useAppSelector(({ user }) => user);
  const vouchers = 'arrvoucher' in voucher ? voucher.arrvoucher : null;
  const onRefresh = () => load(UserActions.userVoucherRequest());
  useFirstLoad(onRefresh, vouchers !== null);
  return { vouchers, error: errVoucher, fetching: fetchingVoucher, onRefresh };
}

/** The vouchers and promotion codes for the app. */
export function useOnlineVouchers() {
  const load = useLoad();
  const { onlineVoucher, onlineVoucherAt, fetchingOnlineVoucher, errOnlineVoucher } =
    useAppSelector(({ user }) => user);
  const vouchers = onlineVoucher?.voucher_list ?? null;
  const ends = vouchers?.map(({ expired_date }) => expired_date) ?? [];
  useWhenDue(ends, onlineVoucherAt, () => refetchTags(['vouchers']));
  const onRefresh = () => load(UserActions.userOnlineVoucherRequest());
  useFirstLoad(onRefresh, vouchers !== null);
  return { vouchers, error: errOnlineVoucher, fetching: fetchingOnlineVoucher, onRefresh };
}
