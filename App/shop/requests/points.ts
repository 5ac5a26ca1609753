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
    shows: ['points'],
  }),
  getMembershipProfile: get(() => orEmpty(MembershipProfile))('/membership/profile', {
    ...signedIn,
    shows: ['points'],
  }),
  getPointHistory: get(() => orEmpty(PointHistoryPage))<[page: number]>('/membership/points?page', {
    ...signedIn,
    shows: ['points'],
  }),
  checkPoints: post(() => record({ point: number }))<[card: MemberCard]>(
    '/membership/points/check',
    { ...signedIn, changedIfRefused: ['points', 'profile'] },
  ),
  redeemPoints: post(() => record({ voucher_code: text }))<
    [card: MemberCard & { balance: number | string }]
  >('/membership/points/redeem', {
    ...signedIn,
    changes: ['points', 'vouchers'],
    changedIfRefused: ['points', 'profile', 'vouchers'],
  }),
  getMemberVouchers: get(() => orEmpty(MemberVouchers))('/membership/vouchers', {
    ...signedIn,
    shows: ['vouchers'],
  }),
  getOnlineVouchers: get(() => orEmpty(OnlineVouchers))('/customer/vouchers', {
    ...signedIn,
    shows: ['vouchers'],
  }),
};
