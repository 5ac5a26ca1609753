import { get, post } from '@/http/define';
import type { RegroupedProfile } from '@/types/customer';
import { type CardLink, MemberStatus, OrvMember, type OrvRegistration } from '@/types/membership';
import { anything, nothing, orEmpty } from '@/types/readers';
import { signedIn } from './options';

export const membership = {
  getMemberStatus: get(() => orEmpty(MemberStatus))('/membership/status', {
    ...signedIn,
    shows: ['profile'],
  }),
  connectMember: post(() => nothing)<[data: unknown]>('/membership/connect', {
    ...signedIn,
    changes: ['profile', 'points', 'vouchers', 'stamps'],
  }),
  linkMemberCard: post(() => anything)<[link: { membership: CardLink; user: RegroupedProfile }]>(
    '/membership/link',
    { ...signedIn, changes: ['profile', 'points', 'vouchers', 'stamps'] },
  ),
  signInMember: post(() => anything)<
    [login: { card_id: string; passkey: string } | { upgrade: true }]
  >('/membership/login', { ...signedIn, changes: ['profile', 'points', 'vouchers', 'stamps'] }),
  checkMemberPhone: post(() => nothing)<[member: { phone: string; company_id: string }]>(
    '/membership/phone',
    signedIn,
  ),
  registerOrv: post(() => orEmpty(OrvMember))<[member: OrvRegistration]>('/membership/register', {
    ...signedIn,
    changes: ['profile', 'points', 'vouchers', 'stamps'],
  }),
};
