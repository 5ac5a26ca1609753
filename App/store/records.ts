import { combineReducers } from 'redux';
import { reducer as address } from './address';
import { reducer as algoliaToken } from './algoliaToken';
import { reducer as article } from './article';
import { reducer as auth } from './auth';
import { reducer as cart } from './cart';
import { reducer as category } from './category';
import { reducer as categoryDetail } from './categoryDetail';
import { reducer as configCat } from './configCat';
import { reducer as creditCard } from './creditCard';
import { reducer as digistamp } from './digistamp';
import { externalRecords } from './external';
import { reducer as home } from './home';
import { reducer as inspiration } from './inspiration';
import { reducer as location } from './location';
import { reducer as log } from './log';
import { reducer as loginMember } from './loginMember';
import { reducer as membership } from './membership';
import { reducer as misc } from './misc';
import { reducer as order } from './order';
import { reducer as orderOffline } from './orderOffline';
import { reducer as orderOfflineNonMember } from './orderOfflineNonMember';
import { reducer as otp } from './otp';
import { reducer as prevSearch } from './prevSearch';
import { reducer as product } from './product';
import { reducer as productDetail } from './productDetail';
import { reducer as productLastSeen } from './productLastSeen';
import { reducer as register } from './register';
import { reducer as remoteConfig } from './remoteConfig';
import { reducer as reorder } from './reorder';
import { reducer as returnHandler } from './returnHandler';
import { reducer as returnRefund } from './returnRefund';
import { reducer as reviewHandler } from './reviewHandler';
import { reducer as reviewRating } from './reviewRating';
import { reducer as shopTheLook } from './shopTheLook';
import { reducer as storeData } from './storeData';
import { reducer as storeLocation } from './storeLocation';
import { reducer as storeNewRetail } from './storeNewRetail';
import { reducer as user } from './user';
import { reducer as voucher } from './voucher';
import { reducer as zimo } from './zimo';

/** One record for each store key. */
export const records = {
  // The customer: sign-in, profile, membership and codes
  address,
  auth,
  creditCard,
  digistamp,
  loginMember,
  membership,
  otp,
  register,
  user,

  // Orders, returns, reviews and vouchers
  order,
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

  // Catalogue, home page and content
  algoliaToken,
  article,
  categoryDetail,
  configCat,
  home,
  inspiration,
  location,
  log,
  misc,
  prevSearch,
  product,
  productDetail,
  productLastSeen,
  remoteConfig,
  shopTheLook,
  storeData,
  storeLocation,
  zimo,

  ...externalRecords,
};

const reducer = combineReducers(records);

export type RootState = ReturnType<typeof reducer>;

/** Any record, for code that goes through all of them. */
export type Fields = Record<string, unknown>;
export type Records = Record<string, Fields>;

const RESTORE = 'RESTORE';

/** Sets fields of any records, without an action of theirs. */
export const restore = (fields: Records) => ({ type: RESTORE, fields });

export const storeReducer: typeof reducer = (state, action) => {
  const nextState = reducer(state, action);
  if (action.type !== RESTORE) return nextState;
  const restoredRecords = Object.entries((action as ReturnType<typeof restore>).fields).map(
    ([name, fields]) => [name, { ...nextState[name as keyof RootState], ...fields }],
  );
  return { ...nextState, ...Object.fromEntries(restoredRecords) };
};

/** How each record begins. */
export const initial = storeReducer(undefined, { type: '' }) as unknown as Records;
