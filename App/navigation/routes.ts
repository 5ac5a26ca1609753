import type { StackNavigationOptions } from '@react-navigation/stack';
import { TransitionPresets } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { ScreenProps, StackParams } from './params';
import { lazyScreen } from './screen/lazyScreen';
import HomeTabNavigator from './tabs/HomeTabNavigator';

interface Route<Name extends keyof StackParams> {
  screen: ComponentType<ScreenProps<Name>>;
  options?: StackNavigationOptions;
}

/** Looks like the bar above lists of products. */
const listHeader = { home: true, search: true, searchBarcode: true, cartIcon: true };

const fromRight = TransitionPresets.SlideFromRightIOS;
const fromBottom = TransitionPresets.ModalSlideFromBottomIOS;

/**
 * The routes of the root stack, in order. A screen's code is loaded when it is first opened:
 * `screen: lazyScreen(() => import('@/screens/catalogue/SearchPage'))`. Only the first one comes
 * with the app.
 */
export const routes: { [Name in keyof StackParams]: Route<Name> } = {
  Homepage: { screen: HomeTabNavigator },
  IndexProfile: {
    screen: lazyScreen(() => import('@/screens/profile/ProfileTabScreen')),
    options: fromRight,
  },
  HelpCenterPage: {
    screen: lazyScreen(() => import('@/screens/help/HelpCenterPage')),
    options: fromRight,
  },
  IndexOrderStatusPage: {
    screen: lazyScreen(() => import('@/screens/orders/IndexOrderStatusPage')),
    options: fromRight,
  },
  ProductCataloguePage: {
    screen: lazyScreen(() => import('@/screens/catalogue/ProductCataloguePage'), {
      header: listHeader,
      isLikely: true,
    }),
    options: fromRight,
  },
  AlgoliaProductCataloguePage: {
    screen: lazyScreen(
      () => import('@/screens/catalogue/search/results/AlgoliaProductCataloguePage'),
      {
        header: listHeader,
        isLikely: true,
      },
    ),
    options: fromRight,
  },
  ProductDetailPage: {
    screen: lazyScreen(() => import('@/screens/product/ProductDetailPage'), {
      header: { back: true, search: true, cartIcon: true },
      isLikely: true,
    }),
    options: fromRight,
  },
  ProductDetailPageStore: {
    screen: lazyScreen(() => import('@/screens/inStore/product/ProductDetailPageStore')),
  },
  ProfileModal: { screen: lazyScreen(() => import('@/screens/profile/settings/ProfileModal')) },
  AddressPage: {
    screen: lazyScreen(() => import('@/screens/profile/settings/address/AddressPage')),
  },
  WishlistPage: { screen: lazyScreen(() => import('@/screens/wishlist/WishlistPage')) },
  VoucherPage: { screen: lazyScreen(() => import('@/screens/vouchers/VoucherPage')) },
  VoucherPromoPage: {
    screen: lazyScreen(() => import('@/screens/vouchers/store/VoucherPromoPage')),
  },
  VoucherRedeemPage: {
    screen: lazyScreen(() => import('@/screens/vouchers/store/VoucherRedeemPage')),
  },
  VoucherDetail: { screen: lazyScreen(() => import('@/screens/vouchers/store/VoucherDetail')) },
  PointPage: {
    screen: lazyScreen(() => import('@/screens/points/PointPage'), { header: { close: true } }),
  },
  OrderStatusDetail: {
    screen: lazyScreen(() => import('@/screens/orders/detail/OrderStatusDetail')),
  },
  EditProfile: { screen: lazyScreen(() => import('@/screens/profile/settings/edit/EditProfile')) },
  TabViewProfile: { screen: lazyScreen(() => import('@/screens/profile/settings/TabViewProfile')) },
  AddEditAddressPage: {
    screen: lazyScreen(() => import('@/screens/profile/settings/address/AddEditAddressPage')),
  },
  ScanPage: {
    screen: lazyScreen(() => import('@/screens/inStore/scan/ScanPage')),
    options: fromBottom,
  },
  SearchPage: {
    screen: lazyScreen(() => import('@/screens/catalogue/search/SearchPage'), { isLikely: true }),
    options: fromBottom,
  },
  CartPage: {
    screen: lazyScreen(() => import('@/screens/cart/CartPage'), { isLikely: true }),
    options: fromRight,
  },
  PaymentPage: {
    screen: lazyScreen(() => import('@/screens/cart/PaymentPage')),
    options: { gestureEnabled: false },
  },
  PromoPage: {
    screen: lazyScreen(() => import('@/screens/campaign/PromoPage'), {
      header: { back: true, search: true, cartIcon: true },
    }),
  },
  StoreNewRetailValidation: {
    screen: lazyScreen(() => import('@/screens/inStore/product/StoreNewRetailValidation')),
  },
  UpdatePhone: { screen: lazyScreen(() => import('@/screens/profile/otp/UpdatePhone')) },
  UpdatePassword: { screen: lazyScreen(() => import('@/screens/profile/settings/UpdatePassword')) },
  ZimoStatic: {
    screen: lazyScreen(() => import('@/screens/campaign/ZimoStatic'), {
      header: { back: true, search: true, cartIcon: true },
    }),
  },
  EditEmailPhonePage: {
    screen: lazyScreen(() => import('@/screens/profile/settings/contact/EditEmailPhonePage')),
  },
  ChangeEmail: {
    screen: lazyScreen(() => import('@/screens/profile/settings/contact/ChangeEmail')),
  },
  CameraPage: { screen: lazyScreen(() => import('@/screens/camera/CameraPage')) },
  ReviewRatingPage: {
    screen: lazyScreen(() => import('@/screens/reviews/ReviewRatingPage')),
    options: fromRight,
  },
  ReviewDetailPage: { screen: lazyScreen(() => import('@/screens/reviews/ReviewRatingPage')) },
  RefundVoucherPage: {
    screen: lazyScreen(() => import('@/screens/returns/refund/RefundVoucherPage')),
    options: { gestureEnabled: false },
  },
  ReturnRefundPage: {
    screen: lazyScreen(() => import('@/screens/returns/request/ReturnRefundPage')),
  },
  DigitalStamps: { screen: lazyScreen(() => import('@/screens/stamps/DigitalStamps')) },
  DigiStampExchange: { screen: lazyScreen(() => import('@/screens/stamps/DigiStampExchange')) },
  ReturnRefundDetailPage: {
    screen: lazyScreen(() => import('@/screens/returns/wizard/ReturnRefundDetailPage')),
  },
  ReturnRefundFinishPage: {
    screen: lazyScreen(() => import('@/screens/returns/wizard/finish/ReturnRefundFinishPage')),
  },
  AddEditBankAccount: {
    screen: lazyScreen(() => import('@/screens/returns/refund/AddEditBankAccount')),
  },
  MembershipPage: { screen: lazyScreen(() => import('@/screens/membership/MembershipPage')) },
  MemberRegistration: {
    screen: lazyScreen(() => import('@/screens/membership/MemberRegistration')),
  },
  MemberUpgrade: { screen: lazyScreen(() => import('@/screens/membership/UpgradeOffer')) },
  PasskeyVerification: {
    screen: lazyScreen(() => import('@/screens/membership/PasskeyVerification')),
  },
  ValidateOption: { screen: lazyScreen(() => import('@/screens/profile/otp/ValidateOption')) },
  ValidateOtp: { screen: lazyScreen(() => import('@/screens/profile/otp/ValidateOtp')) },
  ReturnRefundStatusPage: {
    screen: lazyScreen(() => import('@/screens/returns/status/ReturnRefundStatusPage')),
  },
  NearestStores: { screen: lazyScreen(() => import('@/screens/inStore/locator/StoreLocator')) },
  ConfirmationReorder: {
    screen: lazyScreen(() => import('@/screens/orders/moved/ConfirmationReorder')),
  },
  EditRefundStatusImagePage: {
    screen: lazyScreen(() => import('@/screens/returns/status/photos/EditRefundStatusImagePage')),
  },
  StaticPage: { screen: lazyScreen(() => import('@/screens/web/StaticPage')) },
  ScanQrcode: { screen: lazyScreen(() => import('@/screens/inStore/scan/ScanQrcode')) },
  RoomSimulation: {
    screen: lazyScreen(() => import('@/screens/product/RoomSimulation')),
    options: fromBottom,
  },
  NotificationPage: {
    screen: lazyScreen(() => import('@/screens/inbox/NotificationPage')),
    options: fromBottom,
  },
  FaqPage: { screen: lazyScreen(() => import('@/screens/help/FaqPage')), options: fromBottom },
  ArticlePage: {
    screen: lazyScreen(() => import('@/screens/home/articles/ArticlePage')),
    options: fromBottom,
  },
  CustomerReviewPage: {
    screen: lazyScreen(() => import('@/screens/orders/store/rating/CustomerReviewPage')),
  },
  WebViewPage: { screen: lazyScreen(() => import('@/screens/web/WebViewPage')) },
  EReceiptPage: {
    screen: lazyScreen(() => import('@/screens/orders/store/EReceiptPage')),
  },
  TabViewOrderOfflineDetailList: {
    screen: lazyScreen(() => import('@/screens/orders/store/jobs/TabViewOrderOfflineDetailList')),
  },
  OrderOfflineDeliveryStatus: {
    screen: lazyScreen(() => import('@/screens/orders/store/status/OrderOfflineDeliveryStatus')),
  },
  OrderOfflineInstallationStatus: {
    screen: lazyScreen(
      () => import('@/screens/orders/store/status/OrderOfflineInstallationStatus'),
    ),
  },
  OnlineVoucherPage: {
    screen: lazyScreen(() => import('@/screens/vouchers/online/OnlineVoucherPage')),
  },
  TabViewOnlineVoucher: {
    screen: lazyScreen(() => import('@/screens/vouchers/online/TabViewOnlineVoucher')),
  },
  OnlineVoucherDetailPage: {
    screen: lazyScreen(() => import('@/screens/vouchers/online/OnlineVoucherDetailPage')),
  },
  VoucherDealsPage: {
    screen: lazyScreen(() => import('@/screens/vouchers/deals/VoucherDealsPage')),
  },
  VoucherDealsDetailPage: {
    screen: lazyScreen(() => import('@/screens/vouchers/deals/VoucherDealsDetailPage')),
  },
  OfflineDealsDetailPage: {
    screen: lazyScreen(() => import('@/screens/vouchers/store/OfflineDealsDetailPage')),
  },
  ChangePaymentPage: {
    screen: lazyScreen(() => import('@/screens/orders/detail/payment/ChangePaymentPage')),
  },
  CancelOrderPage: {
    screen: lazyScreen(() => import('@/screens/orders/cancellation/CancelOrderPage')),
  },
  CategoryService: {
    screen: lazyScreen(() => import('@/screens/home/services/CategoryService')),
  },
  DeveloperMenu: { screen: lazyScreen(() => import('@/screens/developer/DeveloperMenu')) },
  CreditCardPage: { screen: lazyScreen(() => import('@/screens/cart/CreditCardPage')) },
  EditCreditCardPage: { screen: lazyScreen(() => import('@/screens/cart/EditCreditCardPage')) },
  DeleteAccountPage: {
    screen: lazyScreen(() => import('@/screens/profile/settings/closing/DeleteAccountPage')),
  },
  ScanAndShopInfo: {
    screen: lazyScreen(() => import('@/screens/inStore/locator/ScanAndShopInfo')),
  },
};
