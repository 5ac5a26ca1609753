import type { MemberLogin } from '@/types/membership';
import { noFields, storeRecord, withCallback, withErr } from './storeRecord';

const loginMember = storeRecord(
  {
    fetching: false,
    /** True after a failure; `messages` says why. */
    err: null as true | null,
    messages: null as string | null,
    data: null as unknown,
  },
  (define) => ({
    loginMemberRequest: define(withCallback<MemberLogin>, { fetching: true, err: null }),
    loginMemberSuccess: define(
      (data: unknown, errors?: unknown, messages?: unknown) => ({ data, errors, messages }),
      (_, { data }) => ({ fetching: false, err: null, data }),
    ),
    loginMemberFailure: define(withErr, (_, { err }) => ({
      fetching: false,
      err: true,
      messages: err,
    })),

    // Offered to code added by a build: the app itself uses none of these.
    loginMemberReset: define(noFields, { fetching: false, err: null }),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: LoginMemberTypes } = loginMember;
export default loginMember.creators;
