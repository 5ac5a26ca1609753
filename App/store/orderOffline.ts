import { createSlice, none } from './slice';

const orderOffline = createSlice({ fetching: false }, (define) => ({
  receiptListRequest: define(none, { fetching: true }),
}));

export const { INITIAL_STATE, reducer, types: OrderOfflineTypes } = orderOffline;
export default orderOffline.creators;
