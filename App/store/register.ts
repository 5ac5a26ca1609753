import type { SignUp } from '@/types/account';
import type { OrvMember, OrvRegistration } from '@/types/membership';
import { none, storeRecord, withCallback, withData, withErr } from './storeRecord';

const requested = { fetching: true, err: null };
const failed = (_: unknown, { err }: { err: string }) => ({ fetching: false, err });

const register = storeRecord(
  {
    /** Shared by the sign-up and the registration with the sister brand, like `err`. */
    fetching: false,
    err: null as string | null,
    messages: null as unknown,
    /** The route to open after the registration with the sister brand. */
    navigation: null as 'MemberUpgrade' | null,
    orvSuccess: null as OrvMember | null,
    success: false,
  },
  (define) => ({
    registerRequest: define(withData<SignUp>, requested),
    registerSuccess: define(
      (messages: unknown) => ({ messages }),
      (_, { messages }) => ({ fetching: false, err: null, messages, success: true }),
    ),
    registerFailure: define(withErr, failed),
    registerReset: define(none, {
      fetching: false,
      err: null,
      navigation: null,
      messages: null,
      success: false,
    }),
    registerOrvRequest: define(withCallback<OrvRegistration, OrvMember>, requested),
    registerOrvSuccess: define(
      (data: OrvMember, errors?: unknown, messages?: unknown) => ({ data, errors, messages }),
      (_, { data }) => ({
        fetching: false,
        err: null,
        orvSuccess: data,
        navigation: 'MemberUpgrade',
      }),
    ),
    registerOrvFailure: define(withErr, failed),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: RegisterTypes } = register;
export default register.creators;
