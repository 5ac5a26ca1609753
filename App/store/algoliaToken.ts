import { createSlice, withData } from './slice';

const algoliaToken = createSlice({ data: null as string | null }, (define) => ({
  algoliaTokenSet: define(withData<string | null>, (_, { data }) => ({ data })),
}));

export const { INITIAL_STATE, reducer, types: AlgoliaTokenTypes } = algoliaToken;
export default algoliaToken.creators;
