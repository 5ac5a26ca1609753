import EnvConfig from './EnvConfig';
import { sampleOrigin } from './origin';
import { address, host, list } from './settings';

const production = EnvConfig.codePushProd;

/** metro.config.js takes it from package.json. */
const version = process.env.EXPO_PUBLIC_VERSION || '';
/** Counts the updates over the air. */
const update = 'v95';
const stagingVersion = '0.1.0t';

const imageURL = address(process.env.EXPO_PUBLIC_IMAGES, `${sampleOrigin}/image/upload/`);
const zimoURL = address(process.env.EXPO_PUBLIC_CONTENT_SERVICE, `${sampleOrigin}/wapi`);
const searchKey = process.env.EXPO_PUBLIC_SEARCH_KEY || 'sample';
const searchApplication = process.env.EXPO_PUBLIC_SEARCH_APPLICATION || 'SAMPLE';
const linkHost = host(process.env.EXPO_PUBLIC_LINK_HOST, 'link.domvela.example');
const iosStoreId = process.env.EXPO_PUBLIC_IOS_STORE_ID || '';
const iosStagingStoreId = process.env.EXPO_PUBLIC_IOS_STAGING_STORE_ID || '';

/** The app's configuration, fixed when the app is built. */
const AppConfig = {
  developmentENV: EnvConfig.developmentENV || 'stg',
  showZimoTextInput: EnvConfig.showZimo,
  codePushDev: EnvConfig.codePushDev,
  smartlookEnableRecord: EnvConfig.smartlookEnableRecord ?? true,
  companyCode: EnvConfig.companyCode || 'UVR',
  mixpanelProd: production,
  enableGosend: true,
  freeShippingCategory: '',

  defaultMailto: process.env.EXPO_PUBLIC_SERVICE_MAIL || 'layanan@domvela.example',
  defaultPhone: process.env.EXPO_PUBLIC_SERVICE_PHONE || '02150000000',
  defaultChat: process.env.EXPO_PUBLIC_SERVICE_CHAT || '6281200000000',
  packageNameAndroid: process.env.EXPO_PUBLIC_ANDROID_PACKAGE || 'com.domvela.app',
  appsFlyerAppID: `id${production ? iosStoreId : iosStagingStoreId}`,

  paymentURL: address(process.env.EXPO_PUBLIC_PAYMENT_PAGE, `${sampleOrigin}/payment/checkout`),
  baseURL: address(process.env.EXPO_PUBLIC_WEB_SHOP, `${sampleOrigin}/`),
  baseURLmobile: EnvConfig.baseUrl,
  omsBaseURL:
    EnvConfig.developmentENV === 'stg'
      ? EnvConfig.omsBaseURL
      : address(process.env.EXPO_PUBLIC_ORDER_SERVICE, `${sampleOrigin}/oms/v2/`),
  apiURL: address(process.env.EXPO_PUBLIC_API, `${sampleOrigin}/api/domvela/`),
  geoURL: address(process.env.EXPO_PUBLIC_IP_LOCATION, `${sampleOrigin}/geo/`),
  reviewRatingURL: address(
    process.env.EXPO_PUBLIC_REVIEW_SERVICE,
    `${sampleOrigin}/reviews/wapi-review`,
  ),
  returnRefundUrl: address(
    process.env.EXPO_PUBLIC_RETURNS_SERVICE,
    `${sampleOrigin}/returns/wapi-backend`,
  ),
  cartUrl: address(process.env.EXPO_PUBLIC_PAYMENT_API, `${sampleOrigin}/payment/`),
  pravoUrl: address(process.env.EXPO_PUBLIC_SISTER_API, `${sampleOrigin}/pravo`),
  stgCartUrl: address(process.env.EXPO_PUBLIC_STAGING_PAYMENT_API, `${sampleOrigin}/payment/wapi`),
  stgPaymentURL: EnvConfig.paymentMultistaging,
  stgApiURL: EnvConfig.multistaging,
  stgReviewRatingURL: EnvConfig.reviewRatingMultistaging || `${sampleOrigin}/reviews/wapi-review`,
  stgProject: EnvConfig.projectName,
  stgReturnRefundUrl: EnvConfig.returnRefundUrl,
  devApiURL: `${sampleOrigin}/api/`,
  newRetailDynamicLink: `https://${host(process.env.EXPO_PUBLIC_STORE_LINK, linkHost)}/newretail?id=`,
  /** The sister brand's web site. */
  orvSite: address(process.env.EXPO_PUBLIC_SISTER_SITE, `${sampleOrigin}/m/`),
  brandSiteURL: address(process.env.EXPO_PUBLIC_BRAND_SITE, `${sampleOrigin}/m`),
  customFurnitureURL: address(
    process.env.EXPO_PUBLIC_CUSTOM_FURNITURE_SITE,
    `${sampleOrigin}/m/custom-furniture`,
  ),
  sisterShopURL: address(process.env.EXPO_PUBLIC_SISTER_WEB_SHOP, `${sampleOrigin}/m`),
  returnURL: `${EnvConfig.baseUrl}faq-pengembalian`,
  urlTnc: `${EnvConfig.baseUrl}terms-conditions`,
  /** The service that writes shoppers' opinions of the app into a spreadsheet. */
  opinionSheetURL: address(process.env.EXPO_PUBLIC_OPINION_SHEET, `${sampleOrigin}/opinions/`),
  feedbackUrl: address(
    process.env.EXPO_PUBLIC_CRASH_FEEDBACK,
    `${sampleOrigin}/crash/user-feedback/`,
  ),

  imageTestingMV: address(process.env.EXPO_PUBLIC_STAGING_IMAGES, imageURL),
  imageURL,
  videoPlayer: address(process.env.EXPO_PUBLIC_VIDEO_PLAYER, `${sampleOrigin}/video/embed/`),

  versionAndroid: version,
  versionIos: version,
  versionCodePushAndroid: update,
  versionCodePushIos: update,
  versionStgAndroid: stagingVersion,
  versionStgIos: stagingVersion,

  /** The deployments that testers take over-the-air updates from. */
  updateKeys: {
    production: {
      android: process.env.EXPO_PUBLIC_UPDATE_KEY_ANDROID || '',
      ios: process.env.EXPO_PUBLIC_UPDATE_KEY_IOS || '',
    },
    staging: {
      android: process.env.EXPO_PUBLIC_STAGING_UPDATE_KEY_ANDROID || '',
      ios: process.env.EXPO_PUBLIC_STAGING_UPDATE_KEY_IOS || '',
    },
  },
  /** The e-mail addresses of these testers: "ani@example.com,budi@example.com". */
  updateTesters: list(process.env.EXPO_PUBLIC_UPDATE_TESTERS),

  notificationChannelId: process.env.EXPO_PUBLIC_NOTIFICATION_CHANNEL || 'domvela',
  notificationServiceRoot: address(
    process.env.EXPO_PUBLIC_NOTIFICATION_SERVICE,
    `${sampleOrigin}/notification/`,
  ),
  mondavioAppLinkHost: host(process.env.EXPO_PUBLIC_SHORT_LINK_HOST, 'app.mondavio.example'),
  mondavioLinkHost: host(process.env.EXPO_PUBLIC_SISTER_LINK_HOST, 'link.mondavio.example'),
  domvelaLinkHost: linkHost,
  /** Apps that payments may open, by the schemes of their addresses: "wallet,otherwallet". */
  walletSchemes: list(process.env.EXPO_PUBLIC_WALLET_SCHEMES?.toLowerCase()),
  searchHost: address(process.env.EXPO_PUBLIC_SEARCH_HOST, `${sampleOrigin}/search`),
  syncMemberOtpWord: process.env.EXPO_PUBLIC_SYNC_MEMBER_OTP_WORD || '',

  eventCollector: address(process.env.EXPO_PUBLIC_EVENT_COLLECTOR, ''),
  flagService: address(process.env.EXPO_PUBLIC_FLAG_SERVICE, ''),
  remoteConfigService: address(process.env.EXPO_PUBLIC_REMOTE_CONFIG_SERVICE, ''),

  googleMapApiKey: process.env.EXPO_PUBLIC_MAPS_KEY || '',
  apiKeyAlgolia: searchKey,
  apiIndexAlgolia: searchApplication,
  apiKeyAlgoliaStg: searchKey,
  apiIndexAlgoliaStg: searchApplication,
  smartlookApiKey: process.env.EXPO_PUBLIC_RECORDER_KEY || '',
  mixpanelApiKeyProd: process.env.EXPO_PUBLIC_ANALYTICS_TOKEN || '',
  mixpanelApiKeyDev: process.env.EXPO_PUBLIC_STAGING_ANALYTICS_TOKEN || '',
  appsFlyerKey: process.env.EXPO_PUBLIC_ATTRIBUTION_KEY || '',
  configCatKey: process.env.EXPO_PUBLIC_FLAGS_KEY || '',
  measurementKey: process.env.EXPO_PUBLIC_MEASUREMENT_KEY || '',
  engagementKey: process.env.EXPO_PUBLIC_ENGAGEMENT_KEY || '',
  recommendationKey: process.env.EXPO_PUBLIC_RECOMMENDATION_KEY || '',
  remoteConfigKey: process.env.EXPO_PUBLIC_REMOTE_CONFIG_KEY || '',
  feedbackBearer: process.env.EXPO_PUBLIC_CRASH_FEEDBACK_TOKEN || '',

  // Offered to code that builds add, such as the SDKs of outside services: the app itself reads
  // none of these.
  DEBUG: EnvConfig.DEBUG,
  codePushProd: production,
  appsFlyerProd: production,
  configCatProd: production,
  enablePopup: false,
  enableSocialLogin: false,
  enablePointRedeem: false,
  enableWishList: true,
  momentLocale: 'id',
  environment: 'mobile',
  targetVisitor: 'human',
  desktopBrandSplitted: 20,
  mobileBrandSplitted: 8,
  redeemPointDouble: '2018-05-06 23:59:59',
  expressDeliveryCookies: 'expressDelivery',
  packageNameIos: process.env.EXPO_PUBLIC_IOS_BUNDLE || 'com.domvela.app',
  zimoURL,
  midtransUrl: address(process.env.EXPO_PUBLIC_CARD_GATEWAY, `${sampleOrigin}/gateway/v2`),
  stgZimoURL: zimoURL,
  stgMidtransUrl: address(
    process.env.EXPO_PUBLIC_STAGING_CARD_GATEWAY,
    `${sampleOrigin}/gateway/v2`,
  ),
  devPaymentURL: `${sampleOrigin}/payment/checkout`,
  devReturnRefundURL: `${sampleOrigin}/returns/wapi-backend/oms/`,
  deviceTokenURL: address(
    process.env.EXPO_PUBLIC_DEVICE_TOKEN_SERVICE,
    `${sampleOrigin}/device-token/`,
  ),
  urlPrivacyPolicy: `${EnvConfig.baseUrl}privacy-policy`,
  imageMV: imageURL,
  imageOrvURL: address(process.env.EXPO_PUBLIC_SISTER_IMAGES, imageURL),
  imageDomvelaURL: address(process.env.EXPO_PUBLIC_BRAND_IMAGES, imageURL),
  assetsIconURL: `${imageURL}v1/`,
  freshChatAppId: process.env.EXPO_PUBLIC_CHAT_APP_ID || '',
  freshChatAppKey: process.env.EXPO_PUBLIC_CHAT_APP_KEY || '',
  // Secrets of servers: they must never be part of an app.
  googleMapsServerApiKey: '',
  freshServerApiAndroid: '',
  freshServerApiIos: '',
  otpKey: '',
  cryptoSecretKey: '',
};

export default AppConfig;
