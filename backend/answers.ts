import type { Answers } from './answer';
import { addressAnswers } from './areas/addresses';
import { cartAnswers } from './areas/cart';
import { categoryAnswers } from './areas/category';
import { contentAnswers } from './areas/content';
import { feedbackAnswers } from './areas/feedback';
import { homeAnswers } from './areas/home';
import { listAnswers } from './areas/lists';
import { membershipAnswers } from './areas/membership';
import { miscAnswers } from './areas/misc';
import { orderAnswers } from './areas/orders';
import { otpAnswers } from './areas/otp';
import { pointAnswers } from './areas/points';
import { productAnswers } from './areas/products';
import { profileAnswers } from './areas/profile';
import { receiptAnswers } from './areas/receipts';
import { recommendationAnswers } from './areas/recommendations';
import { reorderAnswers } from './areas/reorder';
import { returnAnswers } from './areas/returns';
import { reviewAnswers } from './areas/reviews';
import { savedCardAnswers } from './areas/savedCards';
import { signInAnswers } from './areas/signIn';
import { stampAnswers } from './areas/stamps';
import { storeAnswers } from './areas/store';
import { voucherAnswers } from './areas/vouchers';

/** What the back end answers to each request of the app, gathered from the areas. */
export const answers: Required<Answers> = {
  // The customer: sign-in, profile, membership and codes
  ...addressAnswers,
  ...membershipAnswers,
  ...otpAnswers,
  ...pointAnswers,
  ...profileAnswers,
  ...savedCardAnswers,
  ...signInAnswers,
  ...stampAnswers,

  ...cartAnswers,
  reportCampaign: () => null,

  // Catalogue, home page and content
  ...categoryAnswers,
  ...contentAnswers,
  ...homeAnswers,
  ...listAnswers,
  ...miscAnswers,
  ...productAnswers,
  ...recommendationAnswers,
  ...storeAnswers,

  // Orders, returns, reviews and vouchers
  ...orderAnswers,
  ...reorderAnswers,
  ...receiptAnswers,
  ...returnAnswers,
  ...reviewAnswers,
  ...voucherAnswers,
  ...feedbackAnswers,
};
