import { storeRecord, withData } from './storeRecord';

/**
 * The user token that is sent with each search. The app only reads it: code added by a build sets
 * it.
 */
const algoliaToken = storeRecord({ data: null as string | null }, (define) => ({
  // Offered to code added by a build: the app itself uses none of these.
  algoliaTokenSet: define(withData<string | null>, (_, { data }) => ({ data })),
}));

export const { INITIAL_STATE, reducer, types: AlgoliaTokenTypes } = algoliaToken;
export default algoliaToken.creators;
