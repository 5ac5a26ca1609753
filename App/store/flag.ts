import { createSlice } from './slice';

const flag = createSlice({ skipTutorialAR: false }, (define) => ({
  setSkipTutorialAr: define(
    (skipTutorialAR: boolean) => ({ skipTutorialAR }),
    (_, { skipTutorialAR }) => ({ skipTutorialAR }),
  ),
}));

export const { INITIAL_STATE, reducer, types: EmailTypes } = flag;
export default flag.creators;
