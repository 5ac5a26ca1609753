import { all, call } from 'redux-saga/effects';
import { apiClient } from './ApiClient';
import { cartWatchers } from './cart';
import { categoryWatchers } from './category';
import { orderWatchers } from './order';
import { orderOfflineWatchers } from './orderOffline';
import { orderOnlineWatchers } from './orderOnline';
import { reorderWatchers } from './reorder';
import { returnHandlerWatchers } from './returnHandler';
import { returnRefundWatchers } from './returnRefund';
import { reviewHandlerWatchers } from './reviewHandler';
import { reviewRatingWatchers } from './reviewRating';
import { storeNewRetailWatchers } from './storeNewRetail';
import { voucherWatchers } from './voucher';
import type { SagaContext } from './workers';

const watchers = [
  ...cartWatchers,
  ...categoryWatchers,
  ...storeNewRetailWatchers,

  // Orders, returns, reviews and vouchers
  ...orderWatchers,
  ...orderOnlineWatchers,
  ...orderOfflineWatchers,
  ...reorderWatchers,
  ...returnHandlerWatchers,
  ...returnRefundWatchers,
  ...reviewHandlerWatchers,
  ...reviewRatingWatchers,
  ...voucherWatchers,
];

export function* rootSaga(getState: SagaContext['getState'], api = apiClient) {
  yield all(watchers.map((watch) => call(watch, { api, getState })));
}
