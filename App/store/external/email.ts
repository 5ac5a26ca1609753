import type { Enquiry } from '@/types/account';
import { noFields, storeRecord, withData, withErr } from '../storeRecord';

const email = storeRecord(
  { fetching: false, err: null as string | null, success: false },
  (define) => ({
    emailB2bRequest: define(withData<Enquiry>, { fetching: true }),
    emailB2bSuccess: define(noFields, { fetching: false, success: true, err: null }),
    emailB2bFailure: define(withErr, (_, { err }) => ({ fetching: false, success: false, err })),
  }),
);

export const { INITIAL_STATE, reducer, types: EmailTypes } = email;
export default email.creators;
