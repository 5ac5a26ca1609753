import { bankInstallment } from './bankInstallment';
import { cart } from './cart';
import { categoryVariants } from './category-variants';
import { common } from './common';
import { domvelaStamps } from './DomvelaStamps';
import { deliveryLogo } from './delivery-logo';
import { domvela } from './domvela';
import { domvelaCategoryService } from './domvela/categoryService';
import { domvelaOfficialStore } from './domvela/official-store';
import { domvelaRating } from './domvela/Rating';
import { domvelaRefundStepIndicator } from './domvela/refund_step_indicator';
import { domvelaScanAndShop } from './domvela/ScanAndShop';
import { helpIndexIcon } from './help-index-icon';
import { icon } from './icon';
import { intro } from './intro';
import { newRetail } from './new-retail';
import { orderStatus } from './order-status';
import { orvNewRetail } from './orv-new-retail';
import { promo } from './promo';
import { qpm } from './QPM';

/** All groups; a screen imports only its own. */
export const pictures = {
  domvelaStamps,
  qpm,
  bankInstallment,
  cart,
  categoryVariants,
  deliveryLogo,
  domvelaRating,
  domvelaScanAndShop,
  domvela,
  domvelaCategoryService,
  domvelaOfficialStore,
  domvelaRefundStepIndicator,
  common,
  helpIndexIcon,
  icon,
  intro,
  newRetail,
  orderStatus,
  orvNewRetail,
  promo,
};
