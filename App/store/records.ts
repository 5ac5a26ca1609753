import { combineReducers } from 'redux';
import { reducer as cart } from './cart';
import { reducer as category } from './category';
import { reducer as storeNewRetail } from './storeNewRetail';

/** One record for each store key. */
export const records = {
  cart,
  category,
  storeNewRetail,
};

export const combined = combineReducers(records);

export type RootState = ReturnType<typeof combined>;
