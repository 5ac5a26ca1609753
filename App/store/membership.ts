import type { CardChange } from '@/types/customer';
import type { CardLink, MemberStatus } from '@/types/membership';
import { type Callback, none, storeRecord, withData, withErr } from './storeRecord';

const membership = storeRecord(
  {
    fetching: false,
    /** True until the first check has ended. */
    fetchingMembershipStatus: true,
    err: null as string | null,
    data: null as unknown,
    memberStatus: null as MemberStatus | null,
    successConnect: false,
  },
  (define) => ({
    retrieveMembership: define(
      (membership: CardLink, user: CardChange, callback?: Callback) => ({
        membership,
        user,
        callback,
      }),
      { fetching: true, err: null },
    ),
    membershipSuccess: define(withData<unknown>, (_, { data }) => ({ fetching: false, data })),
    membershipFailure: define(withErr, (_, { err }) => ({ fetching: false, err, data: null })),
    membershipInit: define(none, { fetching: false, err: null }),
    membershipReset: define(none, { fetching: false, err: null, data: null, memberStatus: null }),

    membershipStatusRequest: define(none, {
      fetchingMembershipStatus: true,
      err: null,
      memberStatus: null,
    }),
    membershipStatusSuccess: define(withData<MemberStatus>, (_, { data }) => ({
      fetchingMembershipStatus: false,
      err: null,
      memberStatus: data,
    })),
    membershipStatusFailure: define(withErr, (_, { err }) => ({
      fetchingMembershipStatus: false,
      err,
      memberStatus: null,
    })),

    membershipConnectRequest: define(
      (data?: unknown, callback?: Callback) => ({ data, callback }),
      { fetching: true, err: null, successConnect: false },
    ),
    membershipConnectSuccess: define(none, {
      fetching: false,
      err: null,
      successConnect: true,
      memberStatus: null,
    }),
    membershipConnectFailure: define(withErr, (_, { err }) => ({
      fetching: false,
      err,
      successConnect: false,
    })),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: MembershipTypes } = membership;
export default membership.creators;
