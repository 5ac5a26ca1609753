import AppConfig from '@/config/AppConfig';
import { get, post } from '@/http/define';
import {
  type Credentials,
  DeviceRegistration,
  type Enquiry,
  ForgottenPassword,
  type PasswordChange,
  type PasswordReset,
  SignInAnswer,
  type SignOut,
  type SignUp,
  type SocialSignIn,
} from '@/types/account';
import { type AddressDraft, CustomerAddress } from '@/types/address';
import type { Subject } from '@/types/api';
import {
  CanDelivery,
  MaxStock,
  PromoVoucherDetail,
  RemainingVoucher,
  TimedVoucher,
} from '@/types/availability';
import { Campaign } from '@/types/campaign';
import { Cart, type CartChange, type CartProcess, type CartRemoval } from '@/types/cart';
import {
  CategoryDetail,
  NavigationFilter,
  type ProductListQuery,
  ProductPage,
  SearchLogEntry,
  type SearchQuery,
} from '@/types/catalogue';
import { CategoryData, CategoryNode, type PravoCategoryQuery } from '@/types/category';
import {
  ArticlePage,
  CmsBlockDetail,
  CustomValues,
  HomeContent,
  NewsEntry,
  NewsFeed,
  PromoBanner,
  PromoEvent,
  ShopTheLook,
  StaticPage,
  StaticRoute,
  WordingContent,
} from '@/types/content';
import { BankInstallment, CreditPlan, type CreditQuery } from '@/types/credit';
import {
  type CardRemoval,
  CardVerification,
  type CardVerificationRequest,
  SavedCard,
} from '@/types/creditCard';
import {
  ClosingReason,
  InboxPage,
  type MemberCard,
  MemberSummary,
  MembershipProfile,
  MemberVouchers,
  OnlineVouchers,
  type ProfileChange,
  type RegroupedProfile,
  UserProfile,
  Wishlist,
  type WishlistChange,
} from '@/types/customer';
import type { AppOpinion, AppRating } from '@/types/feedback';
import {
  IdeasAnswer,
  Inspiration,
  InspirationPromotion,
  type PromotionType,
} from '@/types/inspiration';
import {
  type CardLink,
  MemberStatus,
  OrvMember,
  type OrvRegistration,
  PointHistoryPage,
  StampBalance,
  StampExchangePeriod,
  StampProgramDetail,
} from '@/types/membership';
import {
  type CrashFeedback,
  MarketplaceAcquisition,
  StoreVisit,
  type StoreVisitQuery,
} from '@/types/misc';
import {
  OnlineOrder,
  OnlineOrderSummary,
  type OrderCancellation,
  type RepeatedOrder,
  type ShipmentReceipt,
} from '@/types/order';
import {
  type CodePayload,
  type CodePurpose,
  type OtpChannelQuery,
  OtpChannels,
  type OtpCheck,
  OtpReply,
  type OtpSending,
  OtpState,
} from '@/types/otp';
import { Product, ProductListItem, ProductStock } from '@/types/product';
import {
  anything,
  byKey,
  flag,
  type Id,
  list,
  maybe,
  needed,
  nothing,
  number,
  orEmpty,
  orNull,
  type Reader,
  record,
  text,
} from '@/types/readers';
import {
  DeliveryOrder,
  DeliveryOrderStatus,
  InstallerLocation,
  OfflineOrder,
  ReceiptLine,
  type SatisfactionRate,
} from '@/types/receipt';
import { RecommendationAnswer, type RecommendationQuery } from '@/types/recommendation';
import {
  City,
  ExpressDelivery,
  Kecamatan,
  type NearbyStoresQuery,
  Position,
  Province,
} from '@/types/region';
import {
  type ReorderChoice,
  ReorderConfirmation,
  ReorderInvoice,
  type ReorderQuery,
} from '@/types/reorder';
import {
  type EstimateLine,
  RefundEstimate,
  ReturnMethod,
  ReturnOrder,
  type ReturnPhoto,
  type ReturnPhotoChange,
  ReturnPhotoUpload,
  ReturnReason,
  type ReturnRequest,
  ReturnResult,
  ReturnStatus,
} from '@/types/returns';
import {
  ProductRatingSummary,
  ReviewableProduct,
  type ReviewDraft,
  type ReviewFilter,
  ReviewLike,
  ReviewListPage,
  type ReviewService,
  ReviewTag,
} from '@/types/review';
import { StoreLocation, StoreNewRetailData } from '@/types/store';
import {
  BankAccount,
  BankOption,
  type DealsType,
  type NewBankAccount,
  OfflineDealStatus,
  RedeemableVoucher,
  type RefundSubmission,
  VoucherDeal,
  VoucherDealsList,
} from '@/types/voucher';

/** Only testers may see a code that they weren't sent; in production it isn't even read. */
const sentCode = (): Reader<OtpReply> => (AppConfig.developmentENV === 'stg' ? OtpReply : nothing);

const signedIn = { token: true };
const guestsToo = { token: 'optional' } as const;
const reviews = { service: 'review', token: 'optional' } as const;
const ownReviews = { service: 'review', token: true } as const;
const returns = { service: 'returns' } as const;

/** How a product list is asked for; the order of the keys is fixed. */
const listQuery =
  'from&size&sort&brands&variant_attributes&minprice&maxprice&express_courier&delivery_method&storeCode&labels&keyword&isRuleBased&categoryId&boost';

/** What a right code changes. */
const confirmed: Record<CodePurpose, Subject[]> = {
  validatePhone: ['profile'],
  changePhone: ['profile'],
  changeEmail: ['profile'],
  deleteAccount: ['profile'],
  orv: ['profile'],
  redeemVoucher: ['points', 'vouchers'],
  redeemVoucherOnline: ['points', 'vouchers'],
  stampExchange: ['stamps', 'cart'],
};

/**
 * Every request of the app: the client's methods, the request handle of the screens and the sample
 * back end all take their paths from here.
 */
export const requests = {
  // Categories
  getCategoryTree: get(() => list(CategoryNode))('/category/tree'),
  getFavoriteCategory: get(() => list(CategoryNode))('/category/favorite'),
  getCategoryPravo: post(() => CategoryData)<[query: PravoCategoryQuery]>('/category/brand'),

  // The cart; its saga loads it after each change, whatever was loaded before
  getCart: get(() => orNull(Cart))<[minicartId: string]>('/cart/minicart/:minicart_id', {
    shows: ['cart'],
  }),
  updateCart: post(() => orNull(Cart))<[change: CartChange & { minicart_id: string }]>(
    '/cart/minicart/items',
    { changes: ['cart'] },
  ),
  deleteCartItems: post(() => orNull(Cart))<[removal: CartRemoval & { minicart_id: string }]>(
    '/cart/minicart/items/delete',
    { changes: ['cart', 'stamps'] },
  ),
  deleteCart: post(() => nothing)<[cart: { minicart_id: string }]>('/cart/minicart/delete', {
    changes: ['cart'],
  }),
  createCart: post(() => record({ minicart_id: text }))<[cart: unknown]>('/cart/minicart'),
  processCart: post(() => orNull(record({ payment_cart_id: text })))<[cart: CartProcess]>(
    '/cart/process',
    signedIn,
  ),

  // The store the shopper is in
  getStoreNewRetail: get(() => StoreNewRetailData)<[storeCode: string]>(
    '/store/check-in/:store_code',
  ),

  // Online orders
  getOrder: get(() => OnlineOrder)<[orderNo: string, email: string, pageFrom?: string]>(
    '/order/detail/:order_no?email&page_from',
    { shows: ['orders', 'returns'] },
  ),
  getOrders: get(() => list(OnlineOrderSummary))<[pageFrom?: string]>('/order/list?page_from', {
    ...signedIn,
    shows: ['orders'],
  }),
  searchOrders: get(() => list(OnlineOrderSummary))<[text: string]>('/order/search?keyword', {
    ...signedIn,
    shows: ['orders'],
  }),
  getOrderPage: get(() => record({ rows: list(OnlineOrderSummary), count: number }))<
    [page: number, customerId: Id]
  >('/order/pages?page&customer_id', { ...signedIn, shows: ['orders'] }),
  confirmShipment: post(() => nothing)<[receipt: ShipmentReceipt]>('/order/shipment-status', {
    ...guestsToo,
    changes: ['orders', 'reviews'],
  }),
  repeatOrder: post(() => nothing)<[order: RepeatedOrder]>('/order/repeat', {
    ...guestsToo,
    changes: ['cart'],
  }),
  cancelOrder: post(() => nothing)<[order: OrderCancellation]>('/order/cancel', {
    ...guestsToo,
    changes: ['orders'],
  }),

  // Orders that moved to another store
  getReorderInvoice: post(() => ReorderInvoice)<[invoice: ReorderQuery]>('/order/moved/invoice', {
    shows: ['orders'],
  }),
  confirmReorder: post(() => orNull(ReorderConfirmation))<[choice: ReorderChoice]>(
    '/order/moved/choice',
    { changes: ['orders'] },
  ),
  createReorderCart: post(() => record({ cart_id: needed(text) }))<[invoice: ReorderQuery]>(
    '/order/moved/cart',
    {
      changes: ['orders'],
    },
  ),

  // Purchases in a store
  getStorePurchases: get(() => record({ rows: list(OfflineOrder), count: number }))<[page: number]>(
    '/user/domvela/transaction-list?page',
    { ...signedIn, shows: ['purchases'] },
  ),
  getReceiptNumbers: get(() => list(text))('/user/domvela/receipt-list', guestsToo),
  getDigitalReceipt: get(() => orNull(list(ReceiptLine)))<[receiptNo: string]>(
    '/user/domvela/digital-receipt?receipt_no',
    guestsToo,
  ),
  getDeliveries: get(() => orNull(list(DeliveryOrder)))<[receiptNo: string]>(
    '/user/domvela/transaction-delivery-list?receipt_no',
    { ...guestsToo, shows: ['purchases'] },
  ),
  getInstallations: get(() => orNull(list(DeliveryOrder)))<[receiptNo: string]>(
    '/user/domvela/transaction-installation-list?receipt_no',
    { ...guestsToo, shows: ['purchases'] },
  ),
  getDeliveryStatus: get(() => orNull(DeliveryOrderStatus))<
    [noTrans: string, jobId: Id, siteId: Id]
  >('/user/domvela/delivery-status?notrans&jobid&siteid', { ...guestsToo, shows: ['purchases'] }),
  getInstallationStatus: get(() => orNull(DeliveryOrderStatus))<[noTrans: string, jobId: Id]>(
    '/user/domvela/installation-status?notrans&jobid',
    { ...guestsToo, shows: ['purchases'] },
  ),
  getInstallerLocation: get(() => orEmpty(InstallerLocation))<[noTrans: string, jobId: Id]>(
    '/user/domvela/installer-location?notrans&jobid',
    guestsToo,
  ),
  sendSatisfactionRate: post(() => nothing)<[rate: SatisfactionRate]>(
    '/user/domvela/satisfaction-rate',
    {
      ...guestsToo,
      changes: ['purchases'],
    },
  ),

  // Returns; an order number with its e-mail stands for the sign-in
  getReturnOrder: get(() => ReturnOrder)<[orderNo: string, email: string]>(
    '/refund/order/:order_no?email',
    { ...returns, shows: ['returns'] },
  ),
  getReturnAddresses: post(() => list(CustomerAddress))<[customer: { customer_token: string }]>(
    '/refund/addresses',
    { ...returns, shows: ['addresses'] },
  ),
  getReturnReasons: get(() => list(ReturnReason))('/refund/reasons', returns),
  getReturnMethods: get(() => list(ReturnMethod))('/refund/methods', returns),
  uploadReturnPhoto: post(() => ReturnPhotoUpload)<[photo: ReturnPhoto]>('/refund/photo', returns),
  estimateReturn: post(() => list(RefundEstimate))<[items: EstimateLine[]]>(
    '/refund/estimate',
    returns,
  ),
  submitReturn: post(() => list(ReturnResult))<[request: ReturnRequest]>('/refund/request', {
    ...returns,
    changes: ['returns'],
  }),
  getReturnStatus: get(() => orEmpty(record({ return_refund: maybe(list(ReturnStatus)) })))<
    [orderNo: string, email: string]
  >('/refund/status/:order_no?email', { ...returns, shows: ['returns'] }),
  changeReturnPhotos: post(() => nothing)<[change: ReturnPhotoChange]>('/refund/photo/change', {
    ...returns,
    changes: ['returns'],
  }),

  // Reviews
  getProductReviews: get(() => orEmpty(ProductRatingSummary))<
    [urlKey: string, offset?: number, filter?: ReviewFilter]
  >('/product/reviews?url_key&offset&filter', reviews),
  likeReview: post(() => ReviewLike)<[like: ReviewLike]>('/product/like', ownReviews),
  getReviewCount: get(() => record({ review_product_not_reviewed: number }))('/customer/count', {
    ...ownReviews,
    shows: ['reviews'],
  }),
  getPurchasesToReview: get(() => orEmpty(ReviewListPage))<
    [reviewed: 0 | 1, limit: number, offset: number]
  >('/customer/products?reviewed&limit&offset', { ...ownReviews, shows: ['reviews'] }),
  getServicesToReview: get(() => orEmpty(ReviewListPage))<
    [reviewed: 0 | 1, limit: number, offset: number]
  >('/customer/services?reviewed&limit&offset', { ...ownReviews, shows: ['reviews'] }),
  getPurchaseReview: get(() => ReviewableProduct)<[invoice: string, sku: string]>(
    '/customer/purchase?invoice&sku',
    { ...ownReviews, shows: ['reviews'] },
  ),
  getReviewTags: get(() => list(ReviewTag))<[type: 1 | 2]>('/tags?type', reviews),
  sendProductReview: post(() => nothing)<[review: ReviewDraft & { reviewed: 0 | 1 }]>(
    '/product/review',
    {
      ...ownReviews,
      changes: ['reviews', 'orders'],
    },
  ),
  sendServiceReview: post(() => nothing)<[review: ReviewService]>('/service/review', {
    ...ownReviews,
    changes: ['reviews', 'orders'],
  }),
  uploadReviewPhoto: post(() => record({ imageUrl: needed(text) }))<[photo: { image: string }]>(
    '/photo',
    ownReviews,
  ),
  deleteReviewPhoto: post(() => record({ images: needed(orEmpty(list(text))) }))<
    [photos: { images: string[]; index: number }]
  >('/photo/delete', ownReviews),

  // Refund accounts, vouchers for points, and deals
  getBankAccounts: get(() => list(BankAccount))('/voucher/bank-accounts', {
    ...signedIn,
    shows: ['bankAccounts'],
  }),
  getBanks: get(() => list(BankOption))('/voucher/banks'),
  sendRefundOtp: post(() => nothing)<[customer: { phone: string }]>(
    '/voucher/refund-otp',
    signedIn,
  ),
  cashOutVoucher: post(() => anything)<[refund: RefundSubmission & { isDcVoucher: boolean }]>(
    '/voucher/cash-out',
    { ...signedIn, changes: ['vouchers'] },
  ),
  addBankAccount: post(() => anything)<[account: NewBankAccount]>('/voucher/bank-account', {
    ...signedIn,
    changes: ['bankAccounts'],
  }),
  getRedeemableVouchers: get(() => list(RedeemableVoucher))('/voucher/redeemable', {
    ...signedIn,
    shows: ['points'],
  }),
  getVoucherDeals: get(() => orEmpty(VoucherDealsList))<[page: number]>('/voucher/deals?page', {
    shows: ['deals'],
  }),
  getVoucherDeal: get(() => VoucherDeal)<[id: Id]>('/voucher/deals/:voucher_deals_id', {
    shows: ['deals'],
  }),
  claimVoucherDeal: post(() => nothing)<[claim: { voucher_deals_id: Id; type: DealsType }]>(
    '/voucher/deals/claim',
    { ...signedIn, changes: ['deals', 'vouchers'] },
  ),
  getDealUsage: get(() => OfflineDealStatus)<[voucherCode: string]>(
    '/voucher/deal-usage?voucher_code',
    {
      ...signedIn,
      shows: ['vouchers'],
    },
  ),

  // Product lists
  getCategoryDetail: get(() => orNull(CategoryDetail))<[urlKey: string, boostEmarsys?: string]>(
    '/category/detail?urlKey&boostEmarsys',
  ),
  getCategoryProducts: get(() => orNull(ProductPage))<[urlKey: string, ...query: ProductListQuery]>(
    `/product/v2/category/:url_key?${listQuery}`,
  ),
  getKeywordProducts: get(() => orNull(ProductPage))<[keyword: string, ...query: ProductListQuery]>(
    `/product/v2/keyword/:keyword?${listQuery}`,
  ),
  getNavigationFilters: get(() => list(NavigationFilter))<
    [
      category: string,
      keyword: string,
      isRuleBased: boolean,
      categoryId: string,
      storeCode: string,
      companyCode?: string,
    ]
  >('/product/navigationfilters?category&keyword&isRuleBased&categoryId&storeCode&company_code'),
  getProductByCategory: get(() => list(ProductListItem))<
    [
      urlKey: string,
      searchKeyword: string,
      from: number,
      size: number,
      sortType: string,
      brands: string[],
      colors: string[],
      canGoSend: string,
      minPrice: string,
      maxPrice: string,
      isRuleBased: boolean,
      categoryId: string,
      storeCode: string,
      labels: string[],
      companyCode?: string,
    ]
  >(
    '/product/category-list?url_key&keyword&from&size&sort&brands&colors&express_courier&minprice&maxprice&is_rule_based&category_id&store_code&labels&company_code',
  ),
  getProductByKeyword: get(() => list(ProductListItem))<
    [
      keyword: string,
      from: number,
      size: number,
      sortType: string,
      brands: string[],
      colors: string[],
      minPrice: string,
      maxPrice: string,
      storeCode: string,
      labels: string[],
      canGoSend: string,
    ]
  >(
    '/product/keyword-list?keyword&from&size&sort&brands&colors&minprice&maxprice&store_code&labels&express_courier',
  ),
  getProductByGtin: post(() => list(ProductListItem))<[gtin: string, query: SearchQuery]>(
    '/product/gtin/:gtin',
  ),
  getProductScan: post(() => ProductPage)<[product: { sku: string }]>('/product/scan'),
  getCartRelatedProduct: post(() =>
    record({ items: maybe(list(ProductListItem)), total: maybe(number) }),
  )<[customer: { customer_id: Id; store: StoreNewRetailData | null }]>('/cart/related'),
  getRecommendations: post(() => RecommendationAnswer)<[query: RecommendationQuery]>(
    '/recommendation',
  ),
  getLastSeenProducts: get(() => list(ProductListItem))<[urlKeys: string[]]>(
    '/product/last-seen?url_keys',
  ),

  // Search
  getPageRedirect: get(() => record({ pageRedirect: maybe(text) }))<[keyword: string]>(
    '/product/pageredirect/:keyword',
  ),
  getSuggestions: get(() => list(record({ query: text })))<[keyword: string]>(
    '/instant/suggestion/:keyword',
  ),
  getPopularSearch: get(() => list(text))('/search/popular'),
  getSearchQuery: post(() => byKey(anything))<[search: SearchQuery]>('/search/query'),
  searchByKeyword: get(() => ProductPage)<[keyword: string, urlKey?: string]>(
    '/search/products?keyword&url_key',
  ),
  createSearchLog: post(() => SearchLogEntry)<[entry: SearchLogEntry]>('/search/log'),
  getSearchHistory: get(() => list(text))('/search/history', signedIn),
  saveSearchHistory: post(() => nothing)<[entry: { keyword: string }]>('/search/history', signedIn),

  // One product
  getProductDetail: get(() => Product)<[key: string, storeCode?: string, isScanned?: number]>(
    '/product-detail/:key?store_code&is_product_scanned',
  ),
  getProductStock: get(() => ProductStock)<
    [sku: string, storeCode: string, isScanned: number | '']
  >('/stock/:sku?store_code&is_product_scanned'),
  getMaxStock: get(() => MaxStock)<
    [sku: string, district: string, storeCode: string, isScanned: number]
  >('/stock/max/:sku?district&store_code&is_product_scanned'),
  getProductCanDelivery: get(() => CanDelivery)<
    [sku: string, district: string, qty: number, storeCode: string, isScanned: number]
  >('/delivery/:sku?district&qty&store_code&is_product_scanned'),
  getRelatedProducts: get(() => list(ProductListItem))<[urlKey: string, storeCode: string]>(
    '/product/related/:url_key?store_code',
  ),
  getPromoVoucherDetail: get(() => PromoVoucherDetail)<[voucherCode: string]>(
    '/voucher/promo/:code',
  ),
  remainingVoucher: get(() => RemainingVoucher)<[voucherCode: string]>('/voucher/remaining/:code'),
  getTimedVoucher: get(() => orNull(TimedVoucher))<[sku: string]>(
    '/zimo/voucher-pdp/:sku?device=mobile',
  ),

  // Regions, instalments and other small look-ups
  getProvince: get(() => list(Province))('/misc/province'),
  getCity: get(() => list(City))<[provinceId: string]>('/misc/city/:province_id'),
  getKecamatan: get(() => list(Kecamatan))<[cityId: string]>('/misc/kecamatan/:city_id'),
  getExpressDelivery: get(() => orEmpty(ExpressDelivery))<[kecamatanId: string]>(
    '/misc/express-delivery/:kecamatan_id',
  ),
  getIpLocation: get(() => Position)('/', { service: 'location' }),
  getBankInstallment: get(() => list(BankInstallment))('/misc/bank-installment'),
  getKredivoCalculator: post(() => list(CreditPlan))<[query: CreditQuery]>('/misc/kredivo'),
  getDanakiniSimulation: get(() => list(CreditPlan))<[amount: number]>('/misc/danakini?amount'),
  getStaticDetail: get(() => StaticRoute)<[path: string]>('/routes/:path'),
  getStaticUrl: get(() => list(text))('/misc/static-url'),
  getVerifyMarketplaceAcquisition: get(() => MarketplaceAcquisition)<[order: string]>(
    '/misc/marketplace-acquisition/:order',
  ),
  newsletterSubscribe: post(() => nothing)<[subscriber: { email_address: string }]>(
    '/misc/newsletter',
  ),
  sendCrashUserFeedback: post(() => nothing)<[feedback: CrashFeedback]>('/', {
    service: 'crash',
    token: 'optional',
    isPlain: true,
  }),
  checkAppRating: post(() => record({ need_rating: flag }))<
    [device: { uid: string; phone?: string }]
  >('/moapp/domvela/rating/check', { service: 'payment' }),
  sendAppRating: post(() => nothing)<[rating: AppRating]>('/moapp/domvela/rating', {
    service: 'payment',
  }),
  addAppOpinion: post(() => nothing)<[opinion: AppOpinion]>('/', { service: 'opinions' }),

  // Stores
  getStoreData: post(() => StoreVisit)<
    [visit: StoreVisitQuery & { store: StoreNewRetailData | null }]
  >('/store/visit'),
  getStoreLocations: get(() => list(StoreLocation))('/store/list'),
  getNearbyStores: post(() => list(StoreLocation))<[query: NearbyStoresQuery]>('/store/nearby'),

  // The home page and its sections
  getHome: get(() => HomeContent)('/home'),
  getFlashSale: get(() => record({ event: maybe(PromoEvent) }))<[urlKey?: string]>(
    '/events?event=flash-sale&storeCode=&platform=mobile&from=homepage&urlKey',
  ),
  getDailyDeals: get(() => record({ event: maybe(PromoEvent) }))(
    '/events?event=daily-deals&storeCode=',
  ),
  getInspirations: get(() => list(Inspiration))<[storeCode: string, companyCode?: string]>(
    '/inspirations?storeCode&company_code',
  ),
  getIdeas: get(() => IdeasAnswer)<[menuId: number | string]>(
    '/inspirations/ideas?device=Mobile&menu_id&company_code=NWK',
  ),
  getOfficialStores: get(() => list(InspirationPromotion))(
    '/inspirations/promotions?storeCode= &type=official_store',
  ),
  getPromotions: get(() => list(InspirationPromotion))<[type: PromotionType]>(
    '/inspirations/promotions?storeCode=&type',
  ),
  getPromoBanner: get(() => list(PromoBanner))('/misc/promo-banner'),
  getCustom: get(() => CustomValues)<[identifier: string]>('/misc/custom/:identifier'),
  getArticlePage: post(() => orEmpty(ArticlePage))<[page: { url_key: string }]>('/zimo/article'),
  getShopTheLook: get(() => list(ShopTheLook))('/zimo/shop-the-look'),

  // Content
  getCmsBlockDetail: get(() => CmsBlockDetail)<[identifier: string, companyCode?: string]>(
    '/misc/cms-block-detail?identifier&company_code',
  ),
  /** A campaign by its key, one page of components at a time. */
  getCampaign: get(() => Campaign)<
    [
      urlKey: string,
      companyCode: string,
      offset: number,
      isCustomerNew: boolean | string,
      date: string,
      hour: string,
    ]
  >(
    '/zimo/campaign/active/?url_key&company_code&type=mobile&offset&only_custom_category=0&is_customer_new&date&hour',
  ),
  getCampaignById: get(() => Campaign)<[referenceId: string]>(
    '/zimo/campaign/active/:reference_id',
  ),
  getWordingContent: get(() => WordingContent)<[title: string]>(
    '/zimo/getwordingcontent?companycode=NWK&title',
  ),
  getStaticPage: get(() => StaticPage)<[urlKey: string]>('/misc/static-page/:url_key'),
  getNewsFeed: get(() => NewsFeed)('/misc/news'),
  addNews: post(() => list(NewsEntry))<[news: Partial<NewsEntry>]>('/misc/news'),

  // What became of a campaign's notification
  reportCampaign: post(() => nothing)<
    [event: 'arrived' | 'clicked', report: { campaignId: string }]
  >('/:event', { service: 'notification' }),

  // Signing in and out
  signIn: post(() => SignInAnswer)<[credentials: Credentials]>('/customer/login'),
  signInSocially: post(() => SignInAnswer)<[account: SocialSignIn]>('/customer/login/social'),
  signInWithToken: post(() => SignInAnswer)<[customer: { token: string }]>('/customer/login/token'),
  signUp: post(() => orEmpty(record({ ...SignInAnswer.fields, messages: text })))<
    [account: SignUp]
  >('/customer/register'),
  signOut: post(() => nothing)<[device: SignOut]>('/customer/logout', guestsToo),
  forgotPassword: post(() => orEmpty(ForgottenPassword))<[account: { email: string }]>(
    '/customer/password/forgotten',
  ),
  resetPassword: post(() => nothing)<[reset: PasswordReset]>('/customer/password/reset'),
  changePassword: post(() => nothing)<[change: PasswordChange]>('/customer/password', signedIn),
  registerDevice: post(() => DeviceRegistration)<[device: DeviceRegistration]>(
    '/customer/device',
    guestsToo,
  ),
  getClosingReasons: get(() => list(ClosingReason))('/customer/inactive/reason'),
  getClosingCheck: get(() => record({ is_can_inactive_account: flag }))(
    '/customer/inactive/transaction',
    signedIn,
  ),

  // The customer
  getProfile: get(() => UserProfile)('/customer/profile', { ...signedIn, shows: ['profile'] }),
  updateProfile: post(() => nothing)<[change: ProfileChange]>('/customer/profile', {
    ...signedIn,
    changes: ['profile'],
  }),
  addMissingPhone: post(() => nothing)<[customer: { phone: string }]>('/customer/phone', {
    ...signedIn,
    changes: ['profile'],
  }),
  getWishlist: get(() => orNull(Wishlist))<[from?: number, size?: number]>('/wishlist?from&size', {
    ...signedIn,
    shows: ['wishlist'],
  }),
  changeWishlist: post(() => nothing)<[change: WishlistChange]>('/wishlist', {
    ...signedIn,
    changes: ['wishlist'],
  }),
  getInbox: get(() => orNull(InboxPage))<[page: number]>('/customer/inbox?page', {
    ...signedIn,
    shows: ['inbox'],
  }),
  getCustomerReviews: post(() => anything)<[query: unknown]>('/customer/reviews', signedIn),
  /** A `token` stands for a customer who isn't signed in. */
  getAddresses: post(() => list(CustomerAddress))<[owner: { token?: string }]>(
    '/customer/address/list',
    {
      ...guestsToo,
      shows: ['addresses'],
    },
  ),
  getAddress: get(() => CustomerAddress)<[id: Id]>('/customer/address/:address_id', {
    ...signedIn,
    shows: ['addresses'],
  }),
  saveAddress: post(() => nothing)<[address: AddressDraft]>('/customer/address', {
    ...guestsToo,
    changes: ['addresses'],
  }),
  makeAddressPrimary: post(() => nothing)<[address: { address_id: Id }]>(
    '/customer/address/primary',
    {
      ...signedIn,
      changes: ['addresses'],
    },
  ),
  deleteAddress: post(() => nothing)<[address: { address_id: Id }]>('/customer/address/delete', {
    ...signedIn,
    changes: ['addresses'],
  }),
  getSavedCards: get(() => list(SavedCard))<[customerId: Id]>('/customer/card?customer_id', {
    ...signedIn,
    shows: ['cards'],
  }),
  verifyCard: post(() => CardVerification)<[card: CardVerificationRequest]>(
    '/customer/card/verify',
    {
      ...signedIn,
      changes: ['cards'],
    },
  ),
  deleteCard: post(() => nothing)<[card: CardRemoval]>('/customer/card/delete', {
    ...signedIn,
    changes: ['cards'],
  }),
  sendEnquiry: post(() => nothing)<[enquiry: Enquiry]>('/misc/enquiry'),

  // Membership, points and stamps
  getMemberSummary: get(() => orEmpty(MemberSummary))('/membership/card', {
    ...signedIn,
    shows: ['points'],
  }),
  getMembershipProfile: get(() => orEmpty(MembershipProfile))('/membership/profile', {
    ...signedIn,
    shows: ['points'],
  }),
  getPointHistory: get(() => orEmpty(PointHistoryPage))<[page: number]>('/membership/points?page', {
    ...signedIn,
    shows: ['points'],
  }),
  checkPoints: post(() => record({ point: number }))<[card: MemberCard]>(
    '/membership/points/check',
    signedIn,
  ),
  redeemPoints: post(() => record({ voucher_code: text }))<
    [card: MemberCard & { balance: number | string }]
  >('/membership/points/redeem', { ...signedIn, changes: ['points', 'vouchers'] }),
  getMemberVouchers: get(() => orEmpty(MemberVouchers))('/membership/vouchers', {
    ...signedIn,
    shows: ['vouchers'],
  }),
  getOnlineVouchers: get(() => orEmpty(OnlineVouchers))('/customer/vouchers', {
    ...signedIn,
    shows: ['vouchers'],
  }),
  getMemberStatus: get(() => orEmpty(MemberStatus))('/membership/status', {
    ...signedIn,
    shows: ['profile'],
  }),
  connectMember: post(() => nothing)<[data: unknown]>('/membership/connect', {
    ...signedIn,
    changes: ['profile', 'points', 'vouchers', 'stamps'],
  }),
  linkMemberCard: post(() => anything)<[link: { membership: CardLink; user: RegroupedProfile }]>(
    '/membership/link',
    { ...signedIn, changes: ['profile', 'points', 'vouchers', 'stamps'] },
  ),
  signInMember: post(() => anything)<
    [login: { card_id: string; passkey: string } | { upgrade: true }]
  >('/membership/login', { ...signedIn, changes: ['profile', 'points', 'vouchers', 'stamps'] }),
  checkMemberPhone: post(() => nothing)<[member: { phone: string; company_id: string }]>(
    '/membership/phone',
    signedIn,
  ),
  registerOrv: post(() => orEmpty(OrvMember))<[member: OrvRegistration]>('/membership/register', {
    ...signedIn,
    changes: ['profile', 'points', 'vouchers', 'stamps'],
  }),
  getStampProgram: get(() => StampProgramDetail)('/stamps/program'),
  getStampPeriod: get(() => StampExchangePeriod)('/stamps/period'),
  getStampBalance: get(() => orEmpty(StampBalance))('/stamps/balance', {
    ...signedIn,
    shows: ['stamps'],
  }),
  turnVoucherIntoStamps: post(() => anything)<[voucher: { voucher_code: string }]>(
    '/stamps/voucher',
    {
      ...signedIn,
      changes: ['stamps', 'vouchers'],
    },
  ),

  // One-time codes: for a contact on a channel of choice, then for a purpose of the customer
  getOtpChannels: post(() => OtpChannels)<[contact: OtpChannelQuery]>('/otp/channels', guestsToo),
  sendOtp: post(sentCode)<[sending: OtpSending]>('/otp/send', guestsToo),
  checkOtp: post(() => orEmpty(OtpState))<[check: OtpCheck]>('/otp/check', guestsToo),
  confirmOtp: post(() => OtpReply)<
    [code: { otp: string; action?: string; phone?: string; email?: string }]
  >('/otp/confirm', { ...guestsToo, changes: ['points', 'profile'] }),
  sendOtpFor: post(sentCode)<[purpose: CodePurpose, payload: CodePayload]>(
    '/otp/:purpose/send',
    signedIn,
  ),
  confirmOtpFor: post(() => OtpReply)<[purpose: CodePurpose, payload: CodePayload]>(
    '/otp/:purpose/confirm',
    { ...signedIn, changes: confirmed },
  ),
  verifyEmail: post(() => nothing)('/otp/email', { ...signedIn, changes: ['profile'] }),
  updatePhone: post(() => nothing)<[customer: { customer_id: Id; phone: string }]>('/otp/phone', {
    ...signedIn,
    changes: ['profile'],
  }),
};
