import { sampleOrigin } from './origin';
import { address } from './settings';

/**
 * What one build sets; it overrides defaults of AppConfig. Expo puts the variables into the
 * bundle, so each is read by its full name. Unset, the build runs on the sample back end.
 */
const EnvConfig = {
  DEBUG: false,
  developmentENV: process.env.EXPO_PUBLIC_ENVIRONMENT || 'prod',
  showZimo: false,
  codePushDev: false,
  codePushProd: true,
  smartlookEnableRecord: false,
  baseUrl: address(process.env.EXPO_PUBLIC_MOBILE_SITE, `${sampleOrigin}/m/`),
  multistaging: address(process.env.EXPO_PUBLIC_STAGING_API, `${sampleOrigin}/api/`),
  omsBaseURL: address(process.env.EXPO_PUBLIC_ORDER_SERVICE, `${sampleOrigin}/oms/v2/`),
  projectName: '',
  paymentMultistaging: address(
    process.env.EXPO_PUBLIC_STAGING_PAYMENT_PAGE,
    `${sampleOrigin}/payment/checkout`,
  ),
  returnRefundUrl: address(
    process.env.EXPO_PUBLIC_RETURNS_SERVICE,
    `${sampleOrigin}/returns/wapi-backend`,
  ),
  reviewRatingMultistaging: address(process.env.EXPO_PUBLIC_STAGING_REVIEW_SERVICE, ''),
  companyCode: 'NWK',
};

export default EnvConfig;
