import { useEffect } from 'react';
import { haveChanged } from '@/http/subjects';
import { useWhenDue } from '@/kit/clock/useWhenDue';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import UserActions from '@/store/user';

/** The vouchers for stores. Each screen that shows them loads them again. */
export function useStoreVouchers() {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const { voucher, fetchingVoucher, errVoucher } = useAppSelector(({ user }) => user);
  useEffect(() => {
    if (customerId) dispatch(UserActions.userVoucherRequest());
  }, [customerId, dispatch]);
  return {
    vouchers: 'arrvoucher' in voucher ? voucher.arrvoucher : null,
    error: errVoucher,
    fetching: fetchingVoucher,
    onRefresh: () => dispatch(UserActions.userVoucherRequest()),
  };
}

/** The vouchers and promotion codes for the app. Each screen loads them again. */
export function useOnlineVouchers() {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  const { onlineVoucher, onlineVoucherAt, fetchingOnlineVoucher, errOnlineVoucher } =
    useAppSelector(({ user }) => user);
  const ends = onlineVoucher?.voucher_list?.map(({ expired_date }) => expired_date) ?? [];
  useWhenDue(ends, onlineVoucherAt, () => haveChanged(['vouchers']));
  useEffect(() => {
    if (customerId) dispatch(UserActions.userOnlineVoucherRequest());
  }, [customerId, dispatch]);
  return {
    vouchers: onlineVoucher?.voucher_list ?? null,
    error: errOnlineVoucher,
    fetching: fetchingOnlineVoucher,
    onRefresh: () => dispatch(UserActions.userOnlineVoucherRequest()),
  };
}
