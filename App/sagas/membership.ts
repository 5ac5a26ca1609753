import { entryOf } from '@/basics/entryOf';
import { fullName } from '@/basics/format';
import { readThenSend } from '@/http/readThenSend';
import { retryIdempotent } from '@/http/retryIdempotent';
import { sendOnce } from '@/http/sendOnce';
import { hasMembership, isTemporary, UPGRADE } from '@/shop/memberships';
import { withMemberCards } from '@/shop/profileForms';
import LoginMemberActions from '@/store/loginMember';
import MembershipActions from '@/store/membership';
import RegisterActions from '@/store/register';
import type { UserProfile } from '@/types/customer';
import { profileShows } from './profileShows';
import { baseListen, serveChange } from './workers';

/** A temporary card must not take the place of the one that was paid for. */
const keepPaidCard = (profile: UserProfile) =>
  hasMembership(profile, UPGRADE) && 'Anda sudah menjadi member';

export const membershipWatchers = [
  baseListen(MembershipActions.membershipStatusRequest, {
    ask: (api) => api.getMemberStatus(),
    success: MembershipActions.membershipStatusSuccess,
    failure: MembershipActions.membershipStatusFailure,
    isRetried: true,
  }),
  serveChange(MembershipActions.retrieveMembership, {
    ask: (api, { membership, user }) => {
      const { company_id, member_id } = membership;
      return sendOnce({
        names: [`member card ${company_id}`],
        choice: membership,
        send: () =>
          readThenSend({
            read: api.getProfile,
            objection: isTemporary(member_id) ? keepPaidCard : undefined,
            send: (profile) =>
              api.linkMemberCard({ membership, user: withMemberCards(profile, user) }),
          }),
        read: api.getProfile,
        find: (profile) =>
          entryOf(profile?.group, company_id) === member_id ? profile?.group : undefined,
        shownIn: 'profil Anda',
      });
    },
    success: MembershipActions.membershipSuccess,
    failure: MembershipActions.membershipFailure,
  }),
  serveChange(MembershipActions.membershipConnectRequest, {
    ask: (api, { data }) =>
      sendOnce({
        names: ['member'],
        choice: data,
        send: () => api.connectMember(data),
        ...profileShows(api, ({ is_paid_member }) => Boolean(is_paid_member)),
      }),
    success: () => MembershipActions.membershipConnectSuccess(),
    failure: MembershipActions.membershipConnectFailure,
  }),
  serveChange(LoginMemberActions.loginMemberRequest, {
    ask: (api, { data }) =>
      retryIdempotent('member', () =>
        api.signInMember(data === 'requestToMemberUpgrade' ? { upgrade: true } : data),
      ),
    success: (answer) => LoginMemberActions.loginMemberSuccess(answer),
    failure: LoginMemberActions.loginMemberFailure,
  }),
  serveChange(RegisterActions.registerOrvRequest, {
    ask: (api, { data }) =>
      sendOnce({
        names: ['sister membership'],
        choice: data,
        send: () =>
          readThenSend({
            read: api.getProfile,
            objection: keepPaidCard,
            send: (profile) =>
              api.registerOrv({
                ...data,
                email: profile.email,
                full_name: fullName(profile),
                birth_date: profile.birth_date || data.birth_date,
              }),
          }),
        read: api.getProfile,
        find: (profile) => (profile?.group?.ZBT ? { groups: profile.group } : undefined),
        shownIn: 'profil Anda',
      }),
    success: (member) => RegisterActions.registerOrvSuccess(member),
    failure: RegisterActions.registerOrvFailure,
  }),
];
