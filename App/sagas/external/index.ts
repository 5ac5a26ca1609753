import { addressWatchers } from './address';
import { authWatchers } from './auth';
import { cartWatchers } from './cart';
import { categoryDetailWatchers } from './categoryDetail';
import { contentWatchers } from './content';
import { creditCardWatchers } from './creditCard';
import { miscWatchers } from './misc';
import { orderWatchers } from './order';
import { productWatchers } from './product';
import { productDetailWatchers } from './productDetail';
import { returnRefundWatchers } from './returnRefund';
import { reviewHandlerWatchers } from './reviewHandler';
import { reviewRatingWatchers } from './reviewRating';
import { searchWatchers } from './search';
import { userWatchers } from './user';
import { voucherWatchers } from './voucher';

/**
 * Serves the requests that only code added by builds sends. The app's screens load what they show
 * elsewhere, mostly by `useRequest`.
 */
export const externalWatchers = [
  ...addressWatchers,
  ...authWatchers,
  ...cartWatchers,
  ...categoryDetailWatchers,
  ...contentWatchers,
  ...creditCardWatchers,
  ...miscWatchers,
  ...orderWatchers,
  ...productWatchers,
  ...productDetailWatchers,
  ...returnRefundWatchers,
  ...reviewHandlerWatchers,
  ...reviewRatingWatchers,
  ...searchWatchers,
  ...userWatchers,
  ...voucherWatchers,
];
