import { combineReducers } from 'redux';
import { reducer as cart } from './cart';
import { reducer as category } from './category';
import { reducer as order } from './order';
import { reducer as orderOffline } from './orderOffline';
import { reducer as orderOfflineNonMember } from './orderOfflineNonMember';
import { reducer as orderOnline } from './orderOnline';
import { reducer as reorder } from './reorder';
import { reducer as returnHandler } from './returnHandler';
import { reducer as returnRefund } from './returnRefund';
import { reducer as reviewHandler } from './reviewHandler';
import { reducer as reviewRating } from './reviewRating';
import { reducer as storeNewRetail } from './storeNewRetail';
import { reducer as voucher } from './voucher';

/** One record for each store key. */
export const records = {
  // Orders, returns, reviews and vouchers
  order,
  orderOnline,
  orderOffline,
  orderOfflineNonMember,
  reorder,
  returnHandler,
  returnRefund,
  reviewHandler,
  reviewRating,
  voucher,

  cart,
  category,
  storeNewRetail,
};

export const combined = combineReducers(records);

export type RootState = ReturnType<typeof combined>;
