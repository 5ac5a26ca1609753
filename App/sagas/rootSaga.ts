import { all, call } from 'redux-saga/effects';
import { apiClient } from './ApiClient';
import { cartWatchers } from './cart';
import { categoryWatchers } from './category';
import { categoryDetailWatchers } from './categoryDetail';
import { contentWatchers } from './content';
import { historyWatchers } from './history';
import { locationWatchers } from './location';
import { logWatchers } from './log';
import { miscWatchers } from './misc';
import { navigationFilterWatchers } from './navigationFilter';
import { newsletterWatchers } from './newsletter';
import { orderWatchers } from './order';
import { orderOfflineWatchers } from './orderOffline';
import { orderOnlineWatchers } from './orderOnline';
import { productWatchers } from './product';
import { productDetailWatchers } from './productDetail';
import { productLastSeenWatchers } from './productLastSeen';
import { reorderWatchers } from './reorder';
import { returnHandlerWatchers } from './returnHandler';
import { returnRefundWatchers } from './returnRefund';
import { reviewHandlerWatchers } from './reviewHandler';
import { reviewRatingWatchers } from './reviewRating';
import { searchWatchers } from './search';
import { storeDataWatchers } from './storeData';
import { storeNewRetailWatchers } from './storeNewRetail';
import { voucherWatchers } from './voucher';
import type { SagaContext } from './workers';
import { zimoWatchers } from './zimo';

const watchers = [
  ...cartWatchers,
  ...categoryWatchers,
  ...storeNewRetailWatchers,

  // Catalogue, home page and content
  ...categoryDetailWatchers,
  ...contentWatchers,
  ...historyWatchers,
  ...locationWatchers,
  ...logWatchers,
  ...miscWatchers,
  ...navigationFilterWatchers,
  ...newsletterWatchers,
  ...productWatchers,
  ...productDetailWatchers,
  ...productLastSeenWatchers,
  ...searchWatchers,
  ...storeDataWatchers,
  ...zimoWatchers,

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
