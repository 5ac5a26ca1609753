import { get, post } from '@/http/define';
import type { Tag } from '@/types/api';
import type { ProfileWithMemberCards } from '@/types/customer';
import { type CardLink, MemberStatus, OrvMember, type OrvRegistration } from '@/types/membership';
import { anything, nothing, orEmpty } from '@/types/readers';
import { signedIn } from './options';

/**
 * Members have points, vouchers and stamps. A refusal may mean that the customer is a member
 * already: then the app's copy of the profile is out of date.
 */
const invalidatesTags: Tag[] = ['profile', 'points', 'vouchers', 'stamps'];
const invalidatesIfRefused: Tag[] = ['profile'];
const joinOptions = { ...signedIn, invalidatesTags, invalidatesIfRefused };

export const membership = {
  getMemberStatus: get(() => orEmpty(MemberStatus))('/membership/status', {
    ...signedIn,
    providesTags: ['profile'],
  }),
  connectMember: post(() => nothing)<[data: unknown]>('/membership/connect', joinOptions),
  linkMemberCard: post(() => anything)<
    [link: { membership: CardLink; user: ProfileWithMemberCards }]
  >('/membership/link', joinOptions),
  signInMember: post(() => anything)<
    [login: { card_id: string; passkey: string } | { upgrade: true }]
  >('/membership/login', joinOptions),
  checkMemberPhone: post(() => nothing)<[member: { phone: string; company_id: string }]>(
    '/membership/phone',
    { ...signedIn, invalidatesIfRefused },
  ),
  registerOrv: post(() => orEmpty(OrvMember))<[member: OrvRegistration]>(
    '/membership/register',
    joinOptions,
  ),
};
