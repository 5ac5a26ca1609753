import type { Answers } from '../answer';
import { addressAnswers } from './addresses';
import { cartAnswers } from './cart';
import { categoryAnswers } from './category';
import { contentAnswers } from './content';
import { feedbackAnswers } from './feedback';
import { homeAnswers } from './home';
import { listAnswers } from './lists';
import { membershipAnswers } from './membership';
import { miscAnswers } from './misc';
import { orderAnswers } from './orders';
import { otpAnswers } from './otp';
import { pointAnswers } from './points';
import { productAnswers } from './products';
import { profileAnswers } from './profile';
import { receiptAnswers } from './receipts';
import { recommendationAnswers } from './recommendations';
import { reorderAnswers } from './reorder';
import { returnAnswers } from './returns';
import { reviewAnswers } from './reviews';
import { savedCardAnswers } from './savedCards';
import { signInAnswers } from './signIn';
import { stampAnswers } from './stamps';
import { storeAnswers } from './store';
import { voucherAnswers } from './vouchers';

/** The function that answers each request of the app. */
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
