import type { StackNavigationOptions } from '@react-navigation/stack';
import { TransitionPresets } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { memberCards } from '@/components/membership/memberCards';
import type { ScreenProps, StackParams } from '@/navigation/params';
import { roomAtStart } from '@/platform/roomAtStart';
import { serviceTitleOf } from '@/screens/home/services/serviceTitles';
import { lazyScreen } from './frame/lazyScreen';
import HomeTabNavigator from './tabs/HomeTabNavigator';

interface Route<Name extends keyof StackParams> {
  screen: ComponentType<ScreenProps<Name>>;
  options?: StackNavigationOptions;
}

/** The bar above lists of products. */
const listHeader = { back: false, home: true, search: true, searchBarcode: true, cartIcon: true };
/** The bar of a product and of a campaign. */
const productHeader = { search: true, cartIcon: true };

/** The height of a page's bar, without the room for the phone's notch. */
const BAR = 52;

const fromRight = TransitionPresets.SlideFromRightIOS;
const fromBottom = {
  ...TransitionPresets.ModalSlideFromBottomIOS,
  // An iPhone closes such a page when its bar is pulled down. By default, that also goes for the
  // first rows below the bar: a finger that scrolls back up there would close the page.
  gestureResponseDistance: BAR + (roomAtStart?.insets.top ?? 0),
};

/**
 * The routes of the root stack, in order. A screen's code is loaded when it is first opened; until
 * then, the shopper sees only the bar that is named here. Only the first screen's code is part of
 * the start.
 */
export const routes: { [Name in keyof StackParams]: Route<Name> } = {
  Homepage: { screen: HomeTabNavigator },
  IndexProfile: {
    screen: lazyScreen(() => import('@/screens/profile/ProfileTabScreen'), { title: 'Masuk' }),
    options: fromRight,
  },
  HelpCenterPage: {
    screen: lazyScreen(() => import('@/screens/help/HelpCenterPage'), { title: 'Help Center' }),
    options: fromRight,
  },
  IndexOrderStatusPage: {
    screen: lazyScreen(() => import('@/screens/orders/IndexOrderStatusPage'), {
      title: 'Order List',
      header: { back: false },
    }),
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
      header: productHeader,
      isLikely: true,
    }),
    options: fromRight,
  },
  ProductDetailPageStore: {
    screen: lazyScreen(() => import('@/screens/inStore/product/ProductDetailPageStore'), {
      header: productHeader,
    }),
  },
  ProfileModal: {
    screen: lazyScreen(() => import('@/screens/profile/settings/ProfileModal'), {
      title: 'Profil Saya',
      header: { back: false, close: true },
    }),
  },
  AddressPage: {
    screen: lazyScreen(() => import('@/screens/profile/settings/address/AddressPage'), {
      title: 'Alamat',
    }),
  },
  WishlistPage: {
    screen: lazyScreen(() => import('@/screens/wishlist/WishlistPage'), {
      title: 'Wishlist',
      header: { cartIcon: true },
    }),
  },
  VoucherPage: {
    screen: lazyScreen(() => import('@/screens/vouchers/VoucherPage'), { title: 'Voucher Wallet' }),
  },
  VoucherPromoPage: {
    screen: lazyScreen(() => import('@/screens/vouchers/store/VoucherPromoPage'), {
      title: 'Shopping Voucher',
    }),
  },
  VoucherRedeemPage: {
    screen: lazyScreen(() => import('@/screens/vouchers/store/VoucherRedeemPage'), {
      title: 'Store Voucher',
    }),
  },
  VoucherDetail: {
    screen: lazyScreen(() => import('@/screens/vouchers/store/VoucherDetail'), {
      title: ({ route }) => route.params?.voucher?.vouchercode ?? 'Voucher',
    }),
  },
  PointPage: {
    screen: lazyScreen(() => import('@/screens/points/PointPage'), {
      title: 'Poin',
      header: { back: false, close: true },
    }),
  },
  OrderStatusDetail: {
    screen: lazyScreen(() => import('@/screens/orders/detail/OrderStatusDetail'), {
      title: 'Detail Pesanan',
    }),
  },
  EditProfile: {
    screen: lazyScreen(() => import('@/screens/profile/settings/edit/EditProfile'), {
      title: 'Pengaturan Profile',
    }),
  },
  TabViewProfile: {
    screen: lazyScreen(() => import('@/screens/profile/settings/TabViewProfile'), {
      title: 'Pengaturan Profile',
    }),
  },
  AddEditAddressPage: {
    screen: lazyScreen(() => import('@/screens/profile/settings/address/AddEditAddressPage'), {
      title: 'Pengaturan Alamat',
    }),
  },
  ScanPage: {
    screen: lazyScreen(() => import('@/screens/inStore/scan/ScanPage'), {
      title: 'Halaman Scan',
      header: { back: false, close: true },
    }),
    options: fromBottom,
  },
  SearchPage: {
    screen: lazyScreen(() => import('@/screens/catalogue/search/SearchPage'), {
      header: { search: true, barcode: true },
      isLikely: true,
      takesKeyboard: true,
    }),
    options: fromBottom,
  },
  CartPage: {
    screen: lazyScreen(() => import('@/screens/cart/CartPage'), {
      title: 'Keranjang Belanja',
      header: { wishlist: true },
      isLikely: true,
    }),
    options: fromRight,
  },
  PaymentPage: {
    screen: lazyScreen(() => import('@/screens/cart/PaymentPage'), {
      title: 'Pembayaran',
      header: { refresh: true },
    }),
    options: { gestureEnabled: false },
  },
  PromoPage: {
    screen: lazyScreen(() => import('@/screens/campaign/PromoPage'), { header: productHeader }),
  },
  StoreNewRetailValidation: {
    screen: lazyScreen(() => import('@/screens/inStore/product/StoreNewRetailValidation'), {
      title: 'Langkah Scan Barcode',
      header: { back: false, close: true },
    }),
  },
  UpdatePhone: {
    screen: lazyScreen(() => import('@/screens/profile/otp/UpdatePhone'), {
      title: 'Verifikasi No Telepon',
    }),
  },
  UpdatePassword: {
    screen: lazyScreen(() => import('@/screens/profile/settings/UpdatePassword'), {
      title: 'Keamanan Akun',
    }),
  },
  ZimoStatic: {
    screen: lazyScreen(() => import('@/screens/campaign/ZimoStatic'), { header: productHeader }),
  },
  EditEmailPhonePage: {
    screen: lazyScreen(() => import('@/screens/profile/settings/contact/EditEmailPhonePage'), {
      title: ({ route }) => (route.params?.data === 'phone' ? 'Ubah Nomor HP' : 'Ubah Email'),
    }),
  },
  ChangeEmail: {
    screen: lazyScreen(() => import('@/screens/profile/settings/contact/ChangeEmail'), {
      title: 'Ubah Email',
    }),
  },
  CameraPage: {
    screen: lazyScreen(() => import('@/screens/camera/CameraPage'), { title: 'Ambil Foto' }),
  },
  ReviewRatingPage: {
    screen: lazyScreen(() => import('@/screens/reviews/ReviewRatingPage'), {
      title: 'Nilai & Ulasan',
    }),
  },
  ReviewDetailPage: {
    screen: lazyScreen(() => import('@/screens/reviews/ReviewRatingPage'), {
      title: 'Nilai & Ulasan',
    }),
  },
  RefundVoucherPage: {
    screen: lazyScreen(() => import('@/screens/returns/refund/RefundVoucherPage'), {
      title: 'Pencairan Dana',
    }),
    options: { gestureEnabled: false },
  },
  ReturnRefundPage: {
    screen: lazyScreen(() => import('@/screens/returns/request/ReturnRefundPage'), {
      title: 'Pengembalian Barang',
    }),
  },
  DigitalStamps: {
    screen: lazyScreen(() => import('@/screens/stamps/DigitalStamps'), {
      title: 'Domvela Stamp Rewards',
    }),
  },
  DigiStampExchange: {
    screen: lazyScreen(() => import('@/screens/stamps/DigiStampExchange'), {
      title: 'Domvela Stamp Rewards',
    }),
  },
  ReturnRefundDetailPage: {
    screen: lazyScreen(() => import('@/screens/returns/wizard/ReturnRefundDetailPage'), {
      title: 'Pengembalian Barang',
    }),
  },
  ReturnRefundFinishPage: {
    screen: lazyScreen(() => import('@/screens/returns/wizard/finish/ReturnRefundFinishPage'), {
      title: 'Pengembalian Barang',
      header: { back: false },
    }),
  },
  AddEditBankAccount: {
    screen: lazyScreen(() => import('@/screens/returns/refund/AddEditBankAccount'), {
      title: 'Tambah Nomor Rekening',
    }),
  },
  MembershipPage: {
    screen: lazyScreen(() => import('@/screens/membership/MembershipPage'), {
      title: ({ route }) => memberCards[route.params?.route ?? 'NWK'].title,
    }),
  },
  MemberRegistration: {
    screen: lazyScreen(() => import('@/screens/membership/MemberRegistration'), {
      title: ({ route }) => memberCards[route.params?.route ?? 'ZBT'].registration,
    }),
  },
  MemberUpgrade: {
    screen: lazyScreen(() => import('@/screens/membership/UpgradeOffer'), {
      title: ({ route }) => route.params?.newMember || 'Tingkatkan Status Membership',
    }),
  },
  PasskeyVerification: {
    screen: lazyScreen(() => import('@/screens/membership/PasskeyVerification'), {
      title: 'Verifikasi Passkey',
    }),
  },
  ValidateOption: {
    screen: lazyScreen(() => import('@/screens/profile/otp/ValidateOption'), {
      title: 'Verifikasi',
      header: { back: false, home: true },
    }),
  },
  ValidateOtp: {
    screen: lazyScreen(() => import('@/screens/profile/otp/ValidateOtp'), { title: 'OTP' }),
  },
  ReturnRefundStatusPage: {
    screen: lazyScreen(() => import('@/screens/returns/status/ReturnRefundStatusPage'), {
      title: 'Status Pengembalian',
    }),
  },
  NearestStores: {
    screen: lazyScreen(() => import('@/screens/inStore/locator/StoreLocator'), {
      title: 'Store Locator',
    }),
  },
  ConfirmationReorder: {
    screen: lazyScreen(() => import('@/screens/orders/moved/ConfirmationReorder'), {
      header: { logo: true },
    }),
  },
  EditRefundStatusImagePage: {
    screen: lazyScreen(() => import('@/screens/returns/status/photos/EditRefundStatusImagePage'), {
      title: 'Ubah Foto',
    }),
  },
  StaticPage: {
    screen: lazyScreen(() => import('@/screens/web/StaticPage'), {
      header: { search: true, refresh: true },
    }),
  },
  ScanQrcode: {
    screen: lazyScreen(() => import('@/screens/inStore/scan/ScanQrcode'), {
      title: 'Scan Kode QR Toko',
    }),
  },
  RoomSimulation: {
    screen: lazyScreen(() => import('@/screens/product/RoomSimulation'), {
      title: 'Simulasi Ruangan',
    }),
    options: fromBottom,
  },
  NotificationPage: {
    screen: lazyScreen(() => import('@/screens/inbox/NotificationPage'), { title: 'Notifikasi' }),
    options: fromBottom,
  },
  FaqPage: {
    screen: lazyScreen(() => import('@/screens/help/FaqPage'), {
      title: ({ route }) => route.params?.title,
    }),
    options: fromBottom,
  },
  ArticlePage: {
    screen: lazyScreen(() => import('@/screens/home/articles/ArticlePage'), { title: 'Artikel' }),
    options: fromBottom,
  },
  CustomerReviewPage: {
    screen: lazyScreen(() => import('@/screens/orders/store/rating/CustomerReviewPage'), {
      title: 'Tingkat Kepuasan',
    }),
  },
  WebViewPage: {
    screen: lazyScreen(() => import('@/screens/web/WebViewPage'), {
      title: ({ route }) => route.params?.pageData?.title || 'Notifikasi',
    }),
  },
  EReceiptPage: {
    screen: lazyScreen(() => import('@/screens/orders/store/EReceiptPage'), { title: 'E-Receipt' }),
  },
  TabViewOrderOfflineDetailList: {
    screen: lazyScreen(() => import('@/screens/orders/store/jobs/TabViewOrderOfflineDetailList'), {
      title: 'Pengiriman & Instalasi',
    }),
  },
  OrderOfflineDeliveryStatus: {
    screen: lazyScreen(() => import('@/screens/orders/store/status/OrderOfflineDeliveryStatus'), {
      title: 'Status Pengiriman',
    }),
  },
  OrderOfflineInstallationStatus: {
    screen: lazyScreen(
      () => import('@/screens/orders/store/status/OrderOfflineInstallationStatus'),
      { title: 'Status Instalasi' },
    ),
  },
  OnlineVoucherPage: {
    screen: lazyScreen(() => import('@/screens/vouchers/online/OnlineVoucherPage'), {
      title: 'Voucher Promo',
    }),
  },
  TabViewOnlineVoucher: {
    screen: lazyScreen(() => import('@/screens/vouchers/online/TabViewOnlineVoucher'), {
      title: 'Online Voucher',
    }),
  },
  OnlineVoucherDetailPage: {
    screen: lazyScreen(() => import('@/screens/vouchers/online/OnlineVoucherDetailPage'), {
      title: ({ route }) => route.params?.voucher?.voucher_code_title ?? 'Voucher',
    }),
  },
  VoucherDealsPage: {
    screen: lazyScreen(() => import('@/screens/vouchers/deals/VoucherDealsPage'), {
      title: 'Voucher Deals',
    }),
  },
  VoucherDealsDetailPage: {
    screen: lazyScreen(() => import('@/screens/vouchers/deals/VoucherDealsDetailPage'), {
      title: 'Voucher Deals',
    }),
  },
  OfflineDealsDetailPage: {
    screen: lazyScreen(() => import('@/screens/vouchers/store/OfflineDealsDetailPage'), {
      title: ({ route }) => route.params?.voucher?.type ?? 'Voucher Toko',
    }),
  },
  ChangePaymentPage: {
    screen: lazyScreen(() => import('@/screens/orders/detail/payment/ChangePaymentPage'), {
      title: 'Ubah Metode Pembayaran',
    }),
  },
  CancelOrderPage: {
    screen: lazyScreen(() => import('@/screens/orders/cancellation/CancelOrderPage'), {
      title: 'Batalkan Pesanan',
    }),
  },
  CategoryService: {
    screen: lazyScreen(() => import('@/screens/home/services/CategoryService'), {
      title: ({ route }) => serviceTitleOf(route.params?.dataCategory),
    }),
  },
  DeveloperMenu: {
    screen: lazyScreen(() => import('@/screens/developer/DeveloperMenu'), {
      title: 'Menu Pengembang',
    }),
  },
  CreditCardPage: {
    screen: lazyScreen(() => import('@/screens/cart/CreditCardPage'), {
      title: 'Kartu Kredit/Debit',
    }),
  },
  EditCreditCardPage: {
    screen: lazyScreen(() => import('@/screens/cart/EditCreditCardPage'), {
      title: 'Kartu Kredit/Debit',
    }),
  },
  DeleteAccountPage: {
    screen: lazyScreen(() => import('@/screens/profile/settings/closing/DeleteAccountPage'), {
      title: 'Tutup Akun',
    }),
  },
  ScanAndShopInfo: {
    screen: lazyScreen(() => import('@/screens/inStore/locator/ScanAndShopInfo'), {
      title: 'Cara Scan & Shop',
    }),
  },
};
