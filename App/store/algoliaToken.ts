import { storeRecord, withData } from './storeRecord';

/** Goes along with each search, as its user's token. Only other code stores it. */
const algoliaToken = storeRecord({ data: null as string | null }, (define) => ({
  algoliaTokenSet: define(withData<string | null>, (_, { data }) => ({ data })),
}));

export const { INITIAL_STATE, reducer, types: AlgoliaTokenTypes } = algoliaToken;
export default algoliaToken.creators;
