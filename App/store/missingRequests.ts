import type { UnknownAction } from 'redux';
import type { RootState } from './records';
import UserActions from './user';

/** The requests for customer data that many screens show, where it is missing or failed to load. */
export function missingRequests({ auth, user: record }: Pick<RootState, 'auth' | 'user'>) {
  if (!auth.user) return [];
  const isMember = (record.user ?? auth.user).is_paid_member;
  const candidates: [boolean, UnknownAction][] = [
    [!record.user && !record.fetching, UserActions.userRequest()],
    [
      isMember && record.member.point === undefined && !record.fetchingMember,
      UserActions.userMemberRequest(),
    ],
    [
      (!('arrvoucher' in record.voucher) || record.errVoucher !== null) && !record.fetchingVoucher,
      UserActions.userVoucherRequest(),
    ],
    [
      (!record.onlineVoucher || record.errOnlineVoucher !== null) && !record.fetchingOnlineVoucher,
      UserActions.userOnlineVoucherRequest(),
    ],
    [!record.wishlist && !record.fetchingWishlist, UserActions.userGetAllWishlistRequest()],
  ];
  return candidates.filter(([isMissing]) => isMissing).map(([, request]) => request);
}
