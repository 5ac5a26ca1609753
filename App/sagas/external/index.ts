import { externalAddressWatchers } from './address';
import { externalAuthWatchers } from './auth';
import { externalCartWatchers } from './cart';
import { externalCategoryDetailWatchers } from './categoryDetail';
import { externalContentWatchers } from './content';
import { externalCreditCardWatchers } from './creditCard';
import { externalMiscWatchers } from './misc';
import { externalOrderWatchers } from './order';
import { externalProductWatchers } from './product';
import { externalProductDetailWatchers } from './productDetail';
import { externalReturnRefundWatchers } from './returnRefund';
import { externalReviewHandlerWatchers } from './reviewHandler';
import { externalReviewRatingWatchers } from './reviewRating';
import { externalSearchWatchers } from './search';
import { externalUserWatchers } from './user';
import { externalVoucherWatchers } from './voucher';

/**
 * Serves the requests that only code added by builds sends. The app's screens load what they show
 * elsewhere, mostly by `useRequest`.
 */
export const externalWatchers = [
  ...externalAddressWatchers,
  ...externalAuthWatchers,
  ...externalCartWatchers,
  ...externalCategoryDetailWatchers,
  ...externalContentWatchers,
  ...externalCreditCardWatchers,
  ...externalMiscWatchers,
  ...externalOrderWatchers,
  ...externalProductWatchers,
  ...externalProductDetailWatchers,
  ...externalReturnRefundWatchers,
  ...externalReviewHandlerWatchers,
  ...externalReviewRatingWatchers,
  ...externalSearchWatchers,
  ...externalUserWatchers,
  ...externalVoucherWatchers,
];
