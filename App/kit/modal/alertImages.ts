import type { ImageSourcePropType } from 'react-native';

/** The illustrations of alerts. */
export const ImageName = {
  WISHLIST: 'wishlist',
  EMAIL: 'email',
  PROFILE: 'profile',
  SUCCESS_CHANGE_PHONE: 'successChangePhone',
  SUCCESS_CHANGE_EMAIL: 'successChangeEmail',
  SUCCESS_CHANGE_PASSWORD: 'successChangePassword',
  SUCCESS_REDEEM_VOUCHER: 'successRedeemVoucher',
  SUCCESS_SAVED_ADDRESS: 'successSavedAddress',
  SUCCESS_SAVED_CC: 'successSavedCC',
  STAMP_EXCHANGE: 'stampExchange',
  VOUCHER_TO_STAMP: 'voucherToStamp',
  STAMPS_RECEIVED: 'stampsReceived',
} as const;

export type AlertImage = (typeof ImageName)[keyof typeof ImageName];

export const alertImages: Record<AlertImage, ImageSourcePropType> = {
  wishlist: require('@/assets/images/domvela/warning_wishlist_result.webp'),
  email: require('@/assets/images/domvela/email_approved_result.webp'),
  profile: require('@/assets/images/domvela/edit-profile-warn.webp'),
  successChangePhone: require('@/assets/images/domvela/change-phone-approved.webp'),
  successChangeEmail: require('@/assets/images/domvela/change-email-approved.webp'),
  successChangePassword: require('@/assets/images/domvela/change_password_result.webp'),
  successRedeemVoucher: require('@/assets/images/domvela/success-voucher-deals.webp'),
  successSavedAddress: require('@/assets/images/domvela/saved_address.webp'),
  successSavedCC: require('@/assets/images/domvela/saved_cc.webp'),
  stampExchange: require('@/assets/images/DomvelaStamps/stampsConfirmation.webp'),
  voucherToStamp: require('@/assets/images/DomvelaStamps/voucherToStamp.png'),
  stampsReceived: require('@/assets/images/DomvelaStamps/successExchange.png'),
};
