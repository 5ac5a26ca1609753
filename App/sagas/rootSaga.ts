import { createSession } from '@/http/customerSession';
import { apiClient, createSessionBoundClient } from './ApiClient';
import { addressWatchers } from './address';
import { authWatchers } from './auth';
import { cartWatchers } from './cart';
import { categoryWatchers } from './category';
import { categoryDetailWatchers } from './categoryDetail';
import { contentWatchers } from './content';
import { creditCardWatchers } from './creditCard';
import { customerWatchers } from './customer';
import { digistampWatchers } from './digistamp';
import { externalWatchers } from './external';
import { locationWatchers } from './location';
import { logWatchers } from './log';
import { membershipWatchers } from './membership';
import { miscWatchers } from './misc';
import { orderWatchers } from './order';
import { orderOfflineWatchers } from './orderOffline';
import { otpWatchers } from './otp';
import { productWatchers } from './product';
import { productLastSeenWatchers } from './productLastSeen';
import { reorderWatchers } from './reorder';
import { returnHandlerWatchers } from './returnHandler';
import { returnRefundWatchers } from './returnRefund';
import { reviewHandlerWatchers } from './reviewHandler';
import { reviewRatingWatchers } from './reviewRating';
import { storeDataWatchers } from './storeData';
import { storeNewRetailWatchers } from './storeNewRetail';
import { userWatchers } from './user';
import { voucherWatchers } from './voucher';
import { type SagaContext, serveAll } from './workers';
import { zimoWatchers } from './zimo';

const watchers = [
  // The customer: sign-in, profile, membership and codes
  ...addressWatchers,
  ...authWatchers,
  ...creditCardWatchers,
  ...customerWatchers,
  ...digistampWatchers,
  ...membershipWatchers,
  ...otpWatchers,
  ...userWatchers,

  ...cartWatchers,
  ...categoryWatchers,
  ...storeNewRetailWatchers,

  // Catalogue, home page and content
  ...categoryDetailWatchers,
  ...contentWatchers,
  ...locationWatchers,
  ...logWatchers,
  ...miscWatchers,
  ...productWatchers,
  ...productLastSeenWatchers,
  ...storeDataWatchers,
  ...zimoWatchers,

  // Orders, returns, reviews and vouchers
  ...orderWatchers,
  ...orderOfflineWatchers,
  ...reorderWatchers,
  ...returnHandlerWatchers,
  ...returnRefundWatchers,
  ...reviewHandlerWatchers,
  ...reviewRatingWatchers,
  ...voucherWatchers,

  ...externalWatchers,
];

export const rootSaga = ({ getState, dispatch }: Pick<SagaContext, 'getState' | 'dispatch'>) =>
  serveAll(watchers, {
    api: apiClient,
    createSessionBoundClient,
    getState,
    dispatch,
    flow: createSession(),
  });
