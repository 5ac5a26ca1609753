import { noFields, storeRecord, withData, withErr } from '../storeRecord';

const newsletter = storeRecord(
  { fetching: false, data: null as unknown, err: null as string | null },
  (define) => ({
    newsletterRequest: define((data?: { email_address?: string }) => ({ data }), {
      fetching: true,
      err: null,
      data: null,
    }),
    newsletterSuccess: define(withData<unknown>, (_, { data }) => ({
      fetching: false,
      data,
      err: null,
    })),
    newsletterServer: define(noFields),
    newsletterFailure: define(withErr, (_, { err }) => ({ fetching: false, err })),
  }),
);

export const { INITIAL_STATE, reducer, types: NewsletterTypes } = newsletter;
export default newsletter.creators;
