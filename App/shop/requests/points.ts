import { get, post } from '@/http/define';
import {
  type MemberCard,
  MemberSummary,
  MembershipProfile,
  MemberVouchers,
  OnlineVouchers,
} from '@/types/customer';
import { PointHistoryPage } from '@/types/membership';
import { number, orEmpty, record, text } from '@/types/readers';
import { signedIn } from './options';

export const points = {
  getMemberSummary: get(() => MemberSummary)('/membership/card', {
    ...signedIn,
    providesTags: ['points'],
  }),
  getMembershipProfile: get(() => orEmpty(MembershipProfile))('/membership/profile', {
    ...signedIn,
    providesTags: ['points'],
  }),
  getPointHistory: get(() => orEmpty(PointHistoryPage))<[page: number]>('/membership/points?page', {
    ...signedIn,
    providesTags: ['points'],
  }),
  getMemberVouchers: get(() => orEmpty(MemberVouchers))('/membership/vouchers', {
    ...signedIn,
    providesTags: ['vouchers'],
  }),
  getOnlineVouchers: get(() => orEmpty(OnlineVouchers))('/customer/vouchers', {
    ...signedIn,
    providesTags: ['vouchers'],
  }),

  // Offered to code added by a build: the app itself uses none of these.
  checkPoints: post(() => record({ point: number }))<[card: MemberCard]>(
    '/membership/points/check',
    { ...signedIn, invalidatesIfRefused: ['points', 'profile'] },
  ),
  redeemPoints: post(() => record({ voucher_code: text }))<
    [card: MemberCard & { balance: number | string }]
  >('/membership/points/redeem', {
    ...signedIn,
    invalidatesTags: ['points', 'vouchers'],
    invalidatesIfRefused: ['points', 'profile', 'vouchers'],
  }),
};
