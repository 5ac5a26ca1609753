import type { SignUp } from '@/types/account';
import type { OrvMember, OrvRegistration } from '@/types/membership';
import { noFields, storeRecord, withCallback, withData, withErr } from './storeRecord';

const fetchingState = { fetching: true, err: null };
const setError = (_: unknown, { err }: { err: string }) => ({ fetching: false, err });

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
    registerRequest: define(withData<SignUp>, fetchingState),
    registerSuccess: define(
      (messages: unknown) => ({ messages }),
      (_, { messages }) => ({ fetching: false, err: null, messages, success: true }),
    ),
    registerFailure: define(withErr, setError),
    registerReset: define(noFields, {
      fetching: false,
      err: null,
      navigation: null,
      messages: null,
      success: false,
    }),
    registerOrvRequest: define(withCallback<OrvRegistration, OrvMember>, fetchingState),
    registerOrvSuccess: define(
      (data: OrvMember, errors?: unknown, messages?: unknown) => ({ data, errors, messages }),
      (_, { data }) => ({
        fetching: false,
        err: null,
        orvSuccess: data,
        navigation: 'MemberUpgrade',
      }),
    ),
    registerOrvFailure: define(withErr, setError),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: RegisterTypes } = register;
export default register.creators;
