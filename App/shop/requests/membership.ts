import { get, post } from '@/http/define';
import type { Subject } from '@/types/api';
import type { RegroupedProfile } from '@/types/customer';
import { type CardLink, MemberStatus, OrvMember, type OrvRegistration } from '@/types/membership';
import { anything, nothing, orEmpty } from '@/types/readers';
import { signedIn } from './options';

/** Members have points, vouchers and stamps. A refusal may tell that the customer is one already. */
const changes: Subject[] = ['profile', 'points', 'vouchers', 'stamps'];
const changedIfRefused: Subject[] = ['profile'];
const joining = { ...signedIn, changes, changedIfRefused };

export const membership = {
  getMemberStatus: get(() => orEmpty(MemberStatus))('/membership/status', {
    ...signedIn,
    shows: ['profile'],
  }),
  connectMember: post(() => nothing)<[data: unknown]>('/membership/connect', joining),
  linkMemberCard: post(() => anything)<[link: { membership: CardLink; user: RegroupedProfile }]>(
    '/membership/link',
    joining,
  ),
  signInMember: post(() => anything)<
    [login: { card_id: string; passkey: string } | { upgrade: true }]
  >('/membership/login', joining),
  checkMemberPhone: post(() => nothing)<[member: { phone: string; company_id: string }]>(
    '/membership/phone',
    { ...signedIn, changedIfRefused },
  ),
  registerOrv: post(() => orEmpty(OrvMember))<[member: OrvRegistration]>(
    '/membership/register',
    joining,
  ),
};
