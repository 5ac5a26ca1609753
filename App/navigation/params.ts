import type { NavigatorScreenParams, RouteProp } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { ImageSourcePropType } from 'react-native';
import type { CustomerAddress } from '@/types/address';
import type { HomeBanner } from '@/types/content';
import type { SavedCard } from '@/types/creditCard';
import type { CompanyCode } from '@/types/customer';
import type { OnlineOrder } from '@/types/order';
import type { OtpChannelQuery, OtpFlowData, OtpPurpose } from '@/types/otp';
import type { ProductListItem, ProductPicture, ProductVideo } from '@/types/product';
import type { Id } from '@/types/readers';
import type { RecommendationOrigin } from '@/types/recommendation';
import type { ReturnImage, ReturnPhotoSlot, ReturnStatus } from '@/types/returns';
import type { TrackedHit } from '@/types/search';
import type { MemberVoucher, OnlineVoucher, VoucherDeal } from '@/types/voucher';

/** What led the shopper to a page. Analytics passes it on up to the order. */
export interface TrackingOrigin {
  itm_source?: string;
  itm_campaign?: string;
  itm_term?: string;
  itm_device?: string;
  itm_uid?: string;
  promo?: string;
  keyword?: string;
  query?: string;
  /** From a campaign's link. */
  utm_source?: string;
  campaign?: string;
  /** The banner of the home page that was tapped. */
  bannerData?: HomeBanner;
}

/** Parameters that any route may get. */
export interface CommonParams {
  /** Under different keys, a route can be open several times; a known key returns to its page. */
  routeKey?: string;
  /** What led to the page. Links, and all that opens a product, call it `itmParameter`. */
  itmData?: TrackingOrigin;
  itmParameter?: TrackingOrigin;
}

/** The filter and order of the list that the shopper has left. */
export interface PreviousHandler {
  brands?: { value?: string }[];
  colors?: { value?: string; extra_information?: string }[];
  labels?: { value?: string }[];
  minPrice?: string;
  maxPrice?: string;
  delivery_method?: { label: string }[];
  sortType?: string;
}

/** A content page, category or keyword list to open. */
export interface PageTarget {
  /** The key of the route, if it differs from that in `data`. */
  url_key?: string;
  data?: {
    url_key?: string;
    company_code?: string;
    category_id?: string | number;
    promo_type?: string;
    url?: string;
    from?: string;
    /** The tracking name of the article that the page shows. */
    fromArticle?: string;
    /** A product that the list begins with. */
    boostEmarsys?: string | number;
  };
  search?: string;
  /** The keyword's list starts with this choice if `autoFilter` is on and `filterFrom` is known. */
  prevHandler?: PreviousHandler;
  filterFrom?: string;
  autoFilter?: boolean;
}

/** A product to open, with the data that the tapped card has of it. */
export interface ProductParams extends CommonParams {
  path?: string;
  itemData?: Partial<ProductListItem>;
  /** The variant that the shopper has chosen, found or scanned; else the default one is shown. */
  chosenSku?: string;
  images?: ProductPicture[];
  video?: ProductVideo[];
  algoliaTrackHit?: TrackedHit;
  /** The kind of page that the product was opened from. */
  fromPage?: string;
  fromHome?: boolean;
  fromArticle?: boolean;
  variantRecommendationData?: RecommendationOrigin;
  /** The code of the store that the shopper is in. */
  storeName?: string;
  isScanned?: boolean;
}

/** What to pay: a cart, an order by another method, or a payment that a provider has begun. */
export interface PaymentParams {
  cart_id?: string;
  from?: string;

  redirectUrl?: string;
  continueExistingPayment?: boolean;
  orderKredivo?: OnlineOrder;

  utmParameter?: string;
  payment_cart_id?: string;
  changePayment?: boolean;
}

/** The order whose payment method is to change, with the present method. */
export interface PaymentChange {
  paymentId?: string;
  /** How often it was changed before. */
  hasChangedPayment?: number | null;
  bankName?: string;
  paymentType?: string;
}

/** A card is added, or takes the place of another one. */
export type CardOption = 'add' | 'edit';

export interface AddressToEdit {
  action: 'Tambah' | 'Ubah';
  /** The address to change; null for a new one. */
  address: CustomerAddress | null;
  /** Both identify the customer if nobody is signed in. */
  token?: string;
  customer_id?: Id;
}

export interface OrderData {
  order_id: string;
  email: string;
}

export interface OrderTabParams {
  /** 0: orders online, 1: purchases in stores, 2: the look-up of a receipt. */
  index?: number;
  /** `from: 'Confirmation'` says that the list of orders is out of date. */
  data?: { from?: string };
}

export type TabParams = {
  Home: { redirect?: string } | undefined;
  Order: OrderTabParams | undefined;
  'Store Locator': undefined;
  'Help Center': { inHomePage?: boolean } | undefined;
  Profile: ProfileTabParams | undefined;
};

/** Why the profile tab is opened. This decides where the shopper goes after signing in. */
export interface ProfileTabParams {
  from?: string;
  destination?: string;
  /** The product whose heart was tapped, or all that its page was opened with. */
  fromPDP?: ProductParams | Partial<ProductListItem> | null;
  justLogin?: boolean;
  fromMarketplaceAcquisition?: unknown;
  /** The order that "ConfirmationReorder" shows. */
  itemData?: { invoiceId?: string; email?: string };
}

/** An order on a marketplace, whose buyer is welcomed here. No link from outside carries one. */
export interface MarketplaceOrder {
  order: string;
  marketplace: string;
  /** 0 signs the buyer in. */
  autoLogin: number | string;
}

type Open = CommonParams | undefined;
/** `route` is the company whose card it is. */
type CardParams = (CommonParams & { route?: CompanyCode }) | undefined;
type ReviewParams = (CommonParams & { selectedTab?: 'Product' | 'History' }) | undefined;

/** The routes of the root stack with their parameters. */
export type StackParams = {
  Homepage: NavigatorScreenParams<TabParams> | undefined;
  IndexProfile: (CommonParams & ProfileTabParams) | undefined;
  HelpCenterPage: (CommonParams & { inHomePage?: boolean }) | undefined;
  IndexOrderStatusPage: (CommonParams & OrderTabParams) | undefined;
  ProductCataloguePage:
    | (CommonParams & {
        path?: string;
        itemDetail?: PageTarget;
        /** The categories that led here. */
        parentData?: { name?: string }[];
        ignoreCampaign?: boolean;
        referrerPage?: string;
      })
    | undefined;
  AlgoliaProductCataloguePage:
    | (CommonParams & { path?: string; itemDetail?: PageTarget; referrerPage?: string })
    | undefined;
  ProductDetailPage: ProductParams | undefined;
  ProductDetailPageStore: ProductParams | undefined;
  ProfileModal: Open;
  AddressPage: Open;
  WishlistPage: (CommonParams & { referrerPage?: string }) | undefined;
  VoucherPage: Open;
  VoucherPromoPage: Open;
  VoucherRedeemPage: Open;
  VoucherDetail:
    | (CommonParams & { voucher?: MemberVoucher & { image?: ImageSourcePropType } })
    | undefined;
  PointPage: (CommonParams & { tabScreen?: string }) | undefined;
  OrderStatusDetail: (CommonParams & { orderData?: OrderData }) | undefined;
  EditProfile: Open;
  TabViewProfile: Open;
  AddEditAddressPage: (CommonParams & { data?: AddressToEdit }) | undefined;
  ScanPage: (CommonParams & { scanType?: 'barcode' | 'qrcode'; itemData?: string }) | undefined;
  SearchPage:
    | (CommonParams & {
        searchKeyword?: string;
        urlKey?: string;
        categoryName?: string;
        referrerPage?: string;
      })
    | undefined;
  CartPage: (CommonParams & { referrerPage?: string; AddToCartButton?: boolean }) | undefined;
  PaymentPage: (CommonParams & PaymentParams) | undefined;
  PromoPage:
    | (CommonParams & { path?: string; itemDetail?: PageTarget; actionBack?: () => void })
    | undefined;
  StoreNewRetailValidation: ProductParams | undefined;
  UpdatePhone: (CommonParams & { validateNoPhone?: boolean }) | undefined;
  UpdatePassword: Open;
  ZimoStatic:
    | (CommonParams & { itemDetail?: PageTarget; deeplink?: { data: MarketplaceOrder } })
    | undefined;
  EditEmailPhonePage: (CommonParams & { data?: 'phone' | 'email' }) | undefined;
  ChangeEmail: Open;
  /** Without `data` the photo belongs to a review. */
  CameraPage: (CommonParams & { data?: ReturnPhotoSlot | ReturnImage }) | undefined;
  ReviewRatingPage: ReviewParams;
  ReviewDetailPage: ReviewParams;
  RefundVoucherPage: (CommonParams & { data?: OnlineVoucher }) | undefined;
  ReturnRefundPage:
    | (CommonParams & { itemDetail?: { data: { email: string; order_no: string } } })
    | undefined;
  DigitalStamps: Open;
  DigiStampExchange: Open;
  ReturnRefundDetailPage: Open;
  ReturnRefundFinishPage: Open;
  AddEditBankAccount: Open;
  MembershipPage: CardParams;
  MemberRegistration: CardParams;
  MemberUpgrade: (CommonParams & { route?: CompanyCode; newMember?: string }) | undefined;
  PasskeyVerification: CardParams;
  ValidateOption:
    | (CommonParams & { choicesParam?: { data?: OtpChannelQuery; dataTemp?: OtpFlowData } })
    | undefined;
  /** `purpose` is what the opening page has requested the code for. */
  ValidateOtp:
    | (CommonParams & { purpose?: OtpPurpose; resendOtp?: boolean; updatedValue?: boolean })
    | undefined;
  ReturnRefundStatusPage: (CommonParams & { orderData?: OrderData }) | undefined;
  NearestStores: Open;
  ConfirmationReorder:
    | (CommonParams & { itemData?: { invoiceId?: string; email?: string } })
    | undefined;
  EditRefundStatusImagePage: (CommonParams & { data?: ReturnStatus }) | undefined;
  StaticPage: (CommonParams & { itemDetail?: PageTarget }) | undefined;
  ScanQrcode: (CommonParams & { fromPDP?: ProductParams }) | undefined;
  RoomSimulation: Open;
  NotificationPage: Open;
  FaqPage: (CommonParams & { title?: string; content?: string }) | undefined;
  ArticlePage: Open;
  CustomerReviewPage:
    | (CommonParams & { notrans?: string; deliveryDate?: string; installdate?: string })
    | undefined;
  WebViewPage: (CommonParams & { pageData?: { formURL?: string; title?: string } }) | undefined;
  EReceiptPage: (CommonParams & { receiptNo?: string }) | undefined;
  TabViewOrderOfflineDetailList: (CommonParams & { receiptNo?: string }) | undefined;
  OrderOfflineDeliveryStatus:
    | (CommonParams & { noTrans?: string; jobId?: Id; siteId?: Id })
    | undefined;
  OrderOfflineInstallationStatus: (CommonParams & { noTrans?: string; jobId?: Id }) | undefined;
  OnlineVoucherPage: Open;
  TabViewOnlineVoucher: Open;
  OnlineVoucherDetailPage: (CommonParams & { voucher?: OnlineVoucher }) | undefined;
  VoucherDealsPage: Open;
  VoucherDealsDetailPage: (CommonParams & { voucherData?: VoucherDeal }) | undefined;
  OfflineDealsDetailPage: (CommonParams & { voucher?: MemberVoucher }) | undefined;
  ChangePaymentPage: (CommonParams & PaymentChange) | undefined;
  CancelOrderPage: (CommonParams & { orderData?: OnlineOrder }) | undefined;
  CategoryService: (CommonParams & { dataCategory?: string }) | undefined;
  DeveloperMenu: Open;
  CreditCardPage:
    | (CommonParams & {
        option?: CardOption | null;
        /** The first eight and last four digits of the verified card: "48111111-1114". */
        verified?: string;
      })
    | undefined;
  EditCreditCardPage: (CommonParams & { option?: CardOption | null; data?: SavedCard }) | undefined;
  DeleteAccountPage: Open;
  ScanAndShopInfo: Open;
};

/** All names that `navigate` accepts anywhere in the app: the routes and the tabs. */
export type Destinations = StackParams & TabParams;

export type AppNavigationObject = StackNavigationProp<Destinations>;

export interface ScreenProps<Name extends keyof Destinations> {
  navigation: AppNavigationObject;
  route: RouteProp<Destinations, Name>;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList extends Destinations {}
  }
}
