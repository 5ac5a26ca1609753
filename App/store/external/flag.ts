import { storeRecord } from '../storeRecord';

const flag = storeRecord({ skipTutorialAR: false }, (define) => ({
  setSkipTutorialAr: define(
    (skipTutorialAR: boolean) => ({ skipTutorialAR }),
    (_, { skipTutorialAR }) => ({ skipTutorialAR }),
  ),
}));

export const { INITIAL_STATE, reducer, types: FlagTypes } = flag;
export default flag.creators;
