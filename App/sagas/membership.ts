import { entryOf } from '@/basics/entryOf';
import { fullName } from '@/basics/format';
import { readThenSend } from '@/http/readThenSend';
import { retryIdempotent } from '@/http/retryIdempotent';
import { sendOnce } from '@/http/sendOnce';
import { hasMembership, UPGRADE } from '@/shop/memberships';
import { withMemberCards } from '@/shop/profileForms';
import LoginMemberActions from '@/store/loginMember';
import MembershipActions from '@/store/membership';
import RegisterActions from '@/store/register';
import { profileShows } from './profileShows';
import { baseListen, serveChange } from './workers';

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
            // Registering again would put a temporary card in place of the one that was paid for.
            objection: (profile) => hasMembership(profile, UPGRADE) && 'Anda sudah menjadi member',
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
