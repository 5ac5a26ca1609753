import type { MemberCardChange } from '@/types/customer';
import type { CardLink, MemberStatus } from '@/types/membership';
import { type Callback, noFields, storeRecord, withData, withErr } from './storeRecord';

/** The back end's refusal of somebody else's card. Only the customer service can help then. */
export const CARD_TAKEN = 'Maaf, ID membership yang anda masukkan sudah digunakan user lain.';

const membership = storeRecord(
  {
    fetching: false,
    /** True until the first check has ended. */
    fetchingMembershipStatus: true,
    err: null as string | null,
    data: null as unknown,
    memberStatus: null as MemberStatus | null,
    successConnect: false,
    /**
     * A card that the app offered to connect, but that the back end then refused as somebody
     * else's. It stays here when the status is loaded again: the app must not offer it twice.
     */
    takenCard: null as string | null,
  },
  (define) => ({
    retrieveMembership: define(
      (membership: CardLink, user: MemberCardChange, callback?: Callback) => ({
        membership,
        user,
        callback,
      }),
      { fetching: true, err: null },
    ),
    membershipSuccess: define(withData<unknown>, (_, { data }) => ({ fetching: false, data })),
    membershipFailure: define(withErr, (_, { err }) => ({ fetching: false, err, data: null })),

    membershipStatusRequest: define(noFields, {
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
    membershipConnectSuccess: define(noFields, {
      fetching: false,
      err: null,
      successConnect: true,
      memberStatus: null,
      takenCard: null,
    }),
    membershipConnectFailure: define(withErr, ({ memberStatus, takenCard }, { err }) => ({
      fetching: false,
      err,
      successConnect: false,
      takenCard: err === CARD_TAKEN ? (memberStatus?.check_result?.card_id ?? '') : takenCard,
    })),

    // Offered to code added by a build: the app itself uses none of these.
    membershipInit: define(noFields, { fetching: false, err: null }),
    membershipReset: define(noFields, {
      fetching: false,
      err: null,
      data: null,
      memberStatus: null,
    }),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: MembershipTypes } = membership;
export default membership.creators;
