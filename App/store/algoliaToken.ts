import { createSlice } from './slice';

const algoliaToken = createSlice({ data: null as string | null }, (define) => ({
  algoliaTokenSet: define(
    (data: string | null) => ({ data }),
    (_, { data }) => ({ data }),
  ),
}));

export const { INITIAL_STATE, reducer, types: AlgoliaTokenTypes } = algoliaToken;
export default algoliaToken.creators;
