import type {
  Credentials,
  DeviceRegistration,
  Enquiry,
  ForgottenPassword,
  PasswordChange,
  PasswordReset,
  SignInAnswer,
  SignOut,
  SignUp,
  SocialSignIn,
} from '@/types/account';
import type { AddressDraft, CustomerAddress } from '@/types/address';
import type {
  CanDelivery,
  MaxStock,
  PromoVoucherDetail,
  RemainingVoucher,
  TimedVoucher,
} from '@/types/availability';
import type { Campaign } from '@/types/campaign';
import type { Cart, CartChange, CartProcess, CartRemoval } from '@/types/cart';
import type {
  CategoryDetail,
  NavigationFilter,
  ProductListQuery,
  ProductPage,
  SearchLogEntry,
  SearchQuery,
} from '@/types/catalogue';
import type { CategoryData, CategoryNode, PravoCategoryQuery } from '@/types/category';
import type {
  ArticlePage,
  CmsBlockDetail,
  CustomValues,
  HomeContent,
  NewsEntry,
  NewsFeed,
  PopupImage,
  PromoBanner,
  PromoEvent,
  ShopTheLook,
  StaticPage,
  StaticRoute,
  WordingContent,
} from '@/types/content';
import type { BankInstallment, CreditPlan, CreditQuery } from '@/types/credit';
import type {
  CardRemoval,
  CardVerification,
  CardVerificationRequest,
  SavedCard,
} from '@/types/creditCard';
import type {
  ClosingReason,
  InboxPage,
  MemberCard,
  MemberGroup,
  MemberSummary,
  MembershipProfile,
  MemberVouchers,
  OnlineVouchers,
  ProfileChange,
  RegroupedProfile,
  UserProfile,
  Wishlist,
  WishlistChange,
} from '@/types/customer';
import type { AppOpinion, AppRating } from '@/types/feedback';
import type {
  IdeasAnswer,
  Inspiration,
  InspirationPromotion,
  PromotionType,
} from '@/types/inspiration';
import type {
  CardLink,
  MemberStatus,
  OrvMember,
  OrvRegistration,
  PointHistoryPage,
  StampBalance,
  StampExchangePeriod,
  StampProgramDetail,
} from '@/types/membership';
import type {
  CrashFeedback,
  MarketplaceAcquisition,
  StoreVisit,
  StoreVisitQuery,
} from '@/types/misc';
import type {
  OnlineOrder,
  OnlineOrderSummary,
  OrderCancellation,
  RepeatedOrder,
  ShipmentReceipt,
} from '@/types/order';
import type {
  CodePayload,
  CodePurpose,
  OtpAnswer,
  OtpChannelQuery,
  OtpChannels,
  OtpCheck,
  OtpSending,
  OtpState,
} from '@/types/otp';
import type { Product, ProductListItem, ProductStock } from '@/types/product';
import type {
  DeliveryOrder,
  DeliveryOrderStatus,
  InstallerLocation,
  OfflineOrder,
  ReceiptLine,
  SatisfactionRate,
} from '@/types/receipt';
import type { RecommendationAnswer, RecommendationQuery } from '@/types/recommendation';
import type {
  City,
  ExpressDelivery,
  Kecamatan,
  NearbyStoresQuery,
  Position,
  Province,
} from '@/types/region';
import type {
  ReorderChoice,
  ReorderConfirmation,
  ReorderInvoice,
  ReorderQuery,
} from '@/types/reorder';
import type {
  EstimateLine,
  RefundEstimate,
  ReturnMethod,
  ReturnOrder,
  ReturnPhoto,
  ReturnPhotoChange,
  ReturnPhotoUpload,
  ReturnReason,
  ReturnRequest,
  ReturnResult,
  ReturnStatus,
} from '@/types/returns';
import type {
  ProductRatingSummary,
  ReviewableProduct,
  ReviewDraft,
  ReviewFilter,
  ReviewLike,
  ReviewListPage,
  ReviewService,
  ReviewTag,
} from '@/types/review';
import type { StoreLocation, StoreNewRetailData } from '@/types/store';
import type {
  BankAccount,
  BankOption,
  DealsType,
  NewBankAccount,
  OfflineDealStatus,
  RedeemableVoucher,
  RefundSubmission,
  VoucherDeal,
  VoucherDealsList,
} from '@/types/voucher';
import { get, post } from './define';

const signedIn = { token: true };
const guestsToo = { token: 'optional' } as const;
const reviews = { service: 'review', token: 'optional' } as const;
const ownReviews = { service: 'review', token: true } as const;
const returns = { service: 'returns' } as const;

/** How a product list is asked for; the order of the keys is fixed. */
const listQuery =
  'from&size&sort&brands&variant_attributes&minprice&maxprice&express_courier&delivery_method&storeCode&labels&keyword&isRuleBased&categoryId&boost';

/**
 * Every request of the app: the client's methods, the request handle of the screens and the sample
 * back end all take their paths from here.
 */
export const requests = {
  // Categories
  getCategoryTree: get<[], CategoryNode[]>('/category/tree'),
  getFavoriteCategory: get<[], CategoryNode[]>('/category/favorite'),
  getCategoryPravo: post<[query: PravoCategoryQuery], CategoryData>('/category/brand'),

  // The cart
  getCart: get<[minicartId: string], Cart>('/cart/minicart/:minicart_id'),
  updateCart: post<[change: CartChange & { minicart_id: string }], Cart>('/cart/minicart/items'),
  deleteCartItems: post<[removal: CartRemoval & { minicart_id: string }], Cart>(
    '/cart/minicart/items/delete',
  ),
  deleteCart: post<[cart: { minicart_id: string }], null>('/cart/minicart/delete'),
  createCart: post<[cart: unknown], Cart>('/cart/minicart'),
  processCart: post<[cart: CartProcess], { payment_cart_id: string }>('/cart/process', signedIn),

  // The store the shopper is in
  getStoreNewRetail: get<[storeCode: string], StoreNewRetailData>('/store/check-in/:store_code'),

  // Online orders
  getOrder: get<[orderNo: string, email: string, pageFrom?: string], OnlineOrder>(
    '/order/detail/:order_no?email&page_from',
  ),
  getOrders: get<[pageFrom?: string], OnlineOrderSummary[]>('/order/list?page_from', signedIn),
  searchOrders: get<[text: string], OnlineOrderSummary[]>('/order/search?keyword', signedIn),
  getOrderPage: get<
    [page: number, customerId: number | string],
    { rows: OnlineOrderSummary[]; count: number }
  >('/order/pages?page&customer_id', signedIn),
  confirmShipment: post<[receipt: ShipmentReceipt], null>('/order/shipment-status', guestsToo),
  repeatOrder: post<[order: RepeatedOrder], Cart>('/order/repeat', guestsToo),
  cancelOrder: post<[order: OrderCancellation], null>('/order/cancel', guestsToo),

  // Orders that moved to another store
  getReorderInvoice: post<[invoice: ReorderQuery], ReorderInvoice>('/order/moved/invoice'),
  confirmReorder: post<[choice: ReorderChoice], ReorderConfirmation>('/order/moved/choice'),
  createReorderCart: post<[invoice: ReorderQuery], { cart_id: string }>('/order/moved/cart'),

  // Purchases in a store
  getStorePurchases: get<[page: number], { rows: OfflineOrder[]; count: number }>(
    '/user/domvela/transaction-list?page',
    signedIn,
  ),
  getReceiptNumbers: get<[], string[]>('/user/domvela/receipt-list', guestsToo),
  getDigitalReceipt: get<[receiptNo: string], ReceiptLine[] | null>(
    '/user/domvela/digital-receipt?receipt_no',
    guestsToo,
  ),
  getDeliveries: get<[receiptNo: string], DeliveryOrder[] | null>(
    '/user/domvela/transaction-delivery-list?receipt_no',
    guestsToo,
  ),
  getInstallations: get<[receiptNo: string], DeliveryOrder[] | null>(
    '/user/domvela/transaction-installation-list?receipt_no',
    guestsToo,
  ),
  getDeliveryStatus: get<[noTrans: string, jobId: string, siteId: string], DeliveryOrderStatus>(
    '/user/domvela/delivery-status?notrans&jobid&siteid',
    guestsToo,
  ),
  getInstallationStatus: get<[noTrans: string, jobId: string], DeliveryOrderStatus>(
    '/user/domvela/installation-status?notrans&jobid',
    guestsToo,
  ),
  getInstallerLocation: get<[noTrans: string, jobId: string], InstallerLocation>(
    '/user/domvela/installer-location?notrans&jobid',
    guestsToo,
  ),
  sendSatisfactionRate: post<[rate: SatisfactionRate], null>(
    '/user/domvela/satisfaction-rate',
    guestsToo,
  ),

  // Returns; an order number with its e-mail stands for the sign-in
  getReturnOrder: get<[orderNo: string, email: string], ReturnOrder>(
    '/refund/order/:order_no?email',
    returns,
  ),
  getReturnAddresses: post<[customer: { customer_token: string }], CustomerAddress[]>(
    '/refund/addresses',
    returns,
  ),
  getReturnReasons: get<[], ReturnReason[]>('/refund/reasons', returns),
  getReturnMethods: get<[], ReturnMethod[]>('/refund/methods', returns),
  uploadReturnPhoto: post<[photo: ReturnPhoto], ReturnPhotoUpload>('/refund/photo', returns),
  estimateReturn: post<[items: EstimateLine[]], RefundEstimate[]>('/refund/estimate', returns),
  submitReturn: post<[request: ReturnRequest], ReturnResult[]>('/refund/request', returns),
  getReturnStatus: get<[orderNo: string, email: string], { return_refund: ReturnStatus[] }>(
    '/refund/status/:order_no?email',
    returns,
  ),
  changeReturnPhotos: post<[change: ReturnPhotoChange], null>('/refund/photo/change', returns),

  // Reviews
  getProductReviews: get<
    [urlKey: string, offset?: number, filter?: ReviewFilter],
    ProductRatingSummary
  >('/product/reviews?url_key&offset&filter', reviews),
  likeReview: post<[like: ReviewLike], ReviewLike>('/product/like', ownReviews),
  getReviewCount: get<[], { review_product_not_reviewed: number }>('/customer/count', ownReviews),
  getPurchasesToReview: get<[reviewed: 0 | 1, limit: number, offset: number], ReviewListPage>(
    '/customer/products?reviewed&limit&offset',
    ownReviews,
  ),
  getServicesToReview: get<[reviewed: 0 | 1, limit: number, offset: number], ReviewListPage>(
    '/customer/services?reviewed&limit&offset',
    ownReviews,
  ),
  getPurchaseReview: get<[invoice: string, sku: string], ReviewableProduct>(
    '/customer/purchase?invoice&sku',
    ownReviews,
  ),
  getReviewTags: get<[type: 1 | 2], ReviewTag[]>('/tags?type', reviews),
  sendProductReview: post<[review: ReviewDraft & { reviewed: 0 | 1 }], null>(
    '/product/review',
    ownReviews,
  ),
  sendServiceReview: post<[review: ReviewService], null>('/service/review', ownReviews),
  uploadReviewPhoto: post<[photo: { image: string }], { imageUrl: string }>('/photo', ownReviews),
  deleteReviewPhoto: post<[photos: { images: string[]; index: number }], { images: string[] }>(
    '/photo/delete',
    ownReviews,
  ),

  // Refund accounts, vouchers for points, and deals
  getBankAccounts: get<[], BankAccount[]>('/voucher/bank-accounts', signedIn),
  getBanks: get<[], BankOption[]>('/voucher/banks'),
  sendRefundOtp: post<[customer: { phone: string }], null>('/voucher/refund-otp', signedIn),
  cashOutVoucher: post<
    [refund: RefundSubmission & { isDcVoucher: boolean }],
    { refund_no: string }
  >('/voucher/cash-out', signedIn),
  addBankAccount: post<[account: NewBankAccount], BankAccount>('/voucher/bank-account', signedIn),
  getRedeemableVouchers: get<[], RedeemableVoucher[]>('/voucher/redeemable', signedIn),
  getVoucherDeals: get<[page: number], VoucherDealsList>('/voucher/deals?page'),
  getVoucherDeal: get<[id: number], VoucherDeal>('/voucher/deals/:voucher_deals_id'),
  claimVoucherDeal: post<[claim: { voucher_deals_id: number; type: DealsType }], null>(
    '/voucher/deals/claim',
    signedIn,
  ),
  getDealUsage: get<[voucherCode: string], OfflineDealStatus>(
    '/voucher/deal-usage?voucher_code',
    signedIn,
  ),

  // Product lists
  getCategoryDetail: get<[urlKey: string, boostEmarsys?: string], CategoryDetail | null>(
    '/category/detail?urlKey&boostEmarsys',
  ),
  getCategoryProducts: get<[urlKey: string, ...query: ProductListQuery], ProductPage>(
    `/product/v2/category/:url_key?${listQuery}`,
  ),
  getKeywordProducts: get<[keyword: string, ...query: ProductListQuery], ProductPage>(
    `/product/v2/keyword/:keyword?${listQuery}`,
  ),
  getNavigationFilters: get<
    [
      category: string,
      keyword: string,
      isRuleBased: boolean,
      categoryId: string,
      storeCode: string,
      companyCode?: string,
    ],
    NavigationFilter[]
  >('/product/navigationfilters?category&keyword&isRuleBased&categoryId&storeCode&company_code'),
  getProductByCategory: get<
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
    ],
    ProductListItem[]
  >(
    '/product/category-list?url_key&keyword&from&size&sort&brands&colors&express_courier&minprice&maxprice&is_rule_based&category_id&store_code&labels&company_code',
  ),
  getProductByKeyword: get<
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
    ],
    ProductListItem[]
  >(
    '/product/keyword-list?keyword&from&size&sort&brands&colors&minprice&maxprice&store_code&labels&express_courier',
  ),
  getProductByGtin: post<[gtin: string, query: SearchQuery], ProductListItem[]>(
    '/product/gtin/:gtin',
  ),
  getProductScan: post<[product: { sku: string }], ProductPage>('/product/scan'),
  getCartRelatedProduct: post<
    [customer: { customer_id: number | string; store: StoreNewRetailData | null }],
    { items: ProductListItem[]; total: number }
  >('/cart/related'),
  getRecommendations: post<[query: RecommendationQuery], RecommendationAnswer>('/recommendation'),
  getLastSeenProducts: get<[urlKeys: string[]], ProductListItem[]>('/product/last-seen?url_keys'),

  // Search
  getPageRedirect: get<[keyword: string], { pageRedirect?: string }>(
    '/product/pageredirect/:keyword',
  ),
  getSuggestions: get<[keyword: string], { query: string }[]>('/instant/suggestion/:keyword'),
  getPopularSearch: get<[], string[]>('/search/popular'),
  getSearchQuery: post<[search: SearchQuery], SearchQuery>('/search/query'),
  searchByKeyword: get<[keyword: string, urlKey?: string], ProductPage>(
    '/search/products?keyword&url_key',
  ),
  createSearchLog: post<[entry: SearchLogEntry], SearchLogEntry>('/search/log'),
  getSearchHistory: get<[], string[]>('/search/history', signedIn),
  saveSearchHistory: post<[entry: { keyword: string }], null>('/search/history', signedIn),

  // One product
  getProductDetail: get<[key: string, storeCode?: string, isScanned?: number], Product>(
    '/product-detail/:key?store_code&is_product_scanned',
  ),
  getProductStock: get<[sku: string, storeCode: string, isScanned: number | ''], ProductStock>(
    '/stock/:sku?store_code&is_product_scanned',
  ),
  getMaxStock: get<[sku: string, district: string, storeCode: string, isScanned: number], MaxStock>(
    '/stock/max/:sku?district&store_code&is_product_scanned',
  ),
  getProductCanDelivery: get<
    [sku: string, district: string, qty: number, storeCode: string, isScanned: number],
    CanDelivery
  >('/delivery/:sku?district&qty&store_code&is_product_scanned'),
  getRelatedProducts: get<[urlKey: string, storeCode: string], ProductListItem[]>(
    '/product/related/:url_key?store_code',
  ),
  getPromoVoucherDetail: get<[voucherCode: string], PromoVoucherDetail>('/voucher/promo/:code'),
  remainingVoucher: get<[voucherCode: string], RemainingVoucher>('/voucher/remaining/:code'),
  getTimedVoucher: get<[sku: string], TimedVoucher | null>('/zimo/voucher-pdp/:sku?device=mobile'),

  // Regions, instalments and other small look-ups
  getProvince: get<[], Province[]>('/misc/province'),
  getCity: get<[provinceId: string], City[]>('/misc/city/:province_id'),
  getKecamatan: get<[cityId: string], Kecamatan[]>('/misc/kecamatan/:city_id'),
  getExpressDelivery: get<[kecamatanId: string], ExpressDelivery>(
    '/misc/express-delivery/:kecamatan_id',
  ),
  getIpLocation: get<[], Position>('/', { service: 'location' }),
  getBankInstallment: get<[], BankInstallment[]>('/misc/bank-installment'),
  getKredivoCalculator: post<[query: CreditQuery], CreditPlan[]>('/misc/kredivo'),
  getDanakiniSimulation: get<[amount: number], CreditPlan[]>('/misc/danakini?amount'),
  getStaticDetail: get<[path: string], StaticRoute>('/routes/:path'),
  getStaticUrl: get<[], string[]>('/misc/static-url'),
  getVerifyMarketplaceAcquisition: get<[order: string], MarketplaceAcquisition>(
    '/misc/marketplace-acquisition/:order',
  ),
  newsletterSubscribe: post<[subscriber: { email_address: string }], null>('/misc/newsletter'),
  sendCrashUserFeedback: post<[feedback: CrashFeedback], null>('/', {
    service: 'crash',
    token: 'optional',
    isPlain: true,
  }),
  checkAppRating: post<[device: { uid: string; phone?: string }], { need_rating: boolean }>(
    '/moapp/domvela/rating/check',
    { service: 'payment' },
  ),
  sendAppRating: post<[rating: AppRating], null>('/moapp/domvela/rating', {
    service: 'payment',
  }),
  addAppOpinion: post<[opinion: AppOpinion], null>('/', { service: 'opinions' }),

  // Stores
  getStoreData: post<[visit: StoreVisitQuery & { store: StoreNewRetailData | null }], StoreVisit>(
    '/store/visit',
  ),
  getStoreLocations: get<[], StoreLocation[]>('/store/list'),
  getNearbyStores: post<[query: NearbyStoresQuery], StoreLocation[]>('/store/nearby'),

  // The home page and its sections
  getHome: get<[], HomeContent>('/home'),
  getFlashSale: get<[urlKey?: string], { event?: PromoEvent }>(
    '/events?event=flash-sale&storeCode=&platform=mobile&from=homepage&urlKey',
  ),
  getDailyDeals: get<[], { event?: PromoEvent }>('/events?event=daily-deals&storeCode='),
  getInspirations: get<[storeCode: string, companyCode?: string], Inspiration[]>(
    '/inspirations?storeCode&company_code',
  ),
  getIdeas: get<[menuId: number | string], IdeasAnswer>(
    '/inspirations/ideas?device=Mobile&menu_id&company_code=NWK',
  ),
  getOfficialStores: get<[], InspirationPromotion[]>(
    '/inspirations/promotions?storeCode= &type=official_store',
  ),
  getPromotions: get<[type: PromotionType], InspirationPromotion[]>(
    '/inspirations/promotions?storeCode=&type',
  ),
  getPromoBanner: get<[], PromoBanner[]>('/misc/promo-banner'),
  getCustom: get<[identifier: string], CustomValues>('/misc/custom/:identifier'),
  getPopupImage: get<[], PopupImage[]>('/zimo/popup-image'),
  getArticlePage: post<[page: { url_key: string }], ArticlePage>('/zimo/article'),
  getShopTheLook: get<[], ShopTheLook[]>('/zimo/shop-the-look'),

  // Content
  getCmsBlockDetail: get<[identifier: string, companyCode?: string], CmsBlockDetail>(
    '/misc/cms-block-detail?identifier&company_code',
  ),
  /** A campaign by its key, one page of components at a time. */
  getCampaign: get<
    [
      urlKey: string,
      companyCode: string,
      offset: number,
      isCustomerNew: boolean | string,
      date: string,
      hour: string,
    ],
    Campaign
  >(
    '/zimo/campaign/active/?url_key&company_code&type=mobile&offset&only_custom_category=0&is_customer_new&date&hour',
  ),
  getCampaignById: get<[referenceId: string], Campaign>('/zimo/campaign/active/:reference_id'),
  getWordingContent: get<[title: string], WordingContent>(
    '/zimo/getwordingcontent?companycode=NWK&title',
  ),
  getStaticPage: get<[urlKey: string], StaticPage>('/misc/static-page/:url_key'),
  getNewsFeed: get<[], NewsFeed>('/misc/news'),
  addNews: post<[news: Partial<NewsEntry>], NewsEntry[]>('/misc/news'),

  // What became of a campaign's notification
  reportCampaign: post<[event: 'arrived' | 'clicked', report: { campaignId: string }], null>(
    '/:event',
    { service: 'notification' },
  ),

  // Signing in and out
  signIn: post<[credentials: Credentials], SignInAnswer>('/customer/login'),
  signInSocially: post<[account: SocialSignIn], SignInAnswer>('/customer/login/social'),
  signInWithToken: post<[customer: { token: string }], SignInAnswer>('/customer/login/token'),
  signUp: post<[account: SignUp], SignInAnswer & { messages: string }>('/customer/register'),
  signOut: post<[device: SignOut], null>('/customer/logout', guestsToo),
  forgotPassword: post<[account: { email: string }], ForgottenPassword>(
    '/customer/password/forgotten',
  ),
  resetPassword: post<[reset: PasswordReset], null>('/customer/password/reset'),
  changePassword: post<[change: PasswordChange], null>('/customer/password', signedIn),
  registerDevice: post<[device: DeviceRegistration], DeviceRegistration>(
    '/customer/device',
    guestsToo,
  ),
  getClosingReasons: get<[], ClosingReason[]>('/customer/inactive/reason'),
  getClosingCheck: get<[], { is_can_inactive_account: boolean }>(
    '/customer/inactive/transaction',
    signedIn,
  ),

  // The customer
  getProfile: get<[], UserProfile>('/customer/profile', signedIn),
  updateProfile: post<[change: ProfileChange], null>('/customer/profile', signedIn),
  addMissingPhone: post<[customer: { phone: string }], null>('/customer/phone', signedIn),
  getWishlist: get<[from?: number, size?: number], Wishlist>('/wishlist?from&size', signedIn),
  changeWishlist: post<[change: WishlistChange], null>('/wishlist', signedIn),
  getInbox: get<[page: number], InboxPage>('/customer/inbox?page', signedIn),
  getCustomerReviews: post<[query: unknown], unknown>('/customer/reviews', signedIn),
  /** A `token` stands for a customer who isn't signed in. */
  getAddresses: post<[owner: { token?: string }], CustomerAddress[]>(
    '/customer/address/list',
    guestsToo,
  ),
  getAddress: get<[id: number], CustomerAddress>('/customer/address/:address_id', signedIn),
  saveAddress: post<[address: AddressDraft], CustomerAddress>('/customer/address', guestsToo),
  makeAddressPrimary: post<[address: { address_id: number }], CustomerAddress[]>(
    '/customer/address/primary',
    signedIn,
  ),
  deleteAddress: post<[address: { address_id: number }], CustomerAddress[]>(
    '/customer/address/delete',
    signedIn,
  ),
  getSavedCards: get<[customerId: number | string], SavedCard[]>(
    '/customer/card?customer_id',
    signedIn,
  ),
  verifyCard: post<[card: CardVerificationRequest], CardVerification>(
    '/customer/card/verify',
    signedIn,
  ),
  deleteCard: post<[card: CardRemoval], null>('/customer/card/delete', signedIn),
  sendEnquiry: post<[enquiry: Enquiry], null>('/misc/enquiry'),

  // Membership, points and stamps
  getMemberSummary: get<[], MemberSummary>('/membership/card', signedIn),
  getMembershipProfile: get<[], MembershipProfile>('/membership/profile', signedIn),
  getPointHistory: get<[page: number], PointHistoryPage>('/membership/points?page', signedIn),
  checkPoints: post<[card: MemberCard], { point: number }>('/membership/points/check', signedIn),
  redeemPoints: post<[card: MemberCard & { balance: number | string }], { voucher_code: string }>(
    '/membership/points/redeem',
    signedIn,
  ),
  getMemberVouchers: get<[], MemberVouchers>('/membership/vouchers', signedIn),
  getOnlineVouchers: get<[], OnlineVouchers>('/customer/vouchers', signedIn),
  getMemberStatus: get<[], MemberStatus>('/membership/status', signedIn),
  connectMember: post<[data: unknown], null>('/membership/connect', signedIn),
  linkMemberCard: post<[link: { membership: CardLink; user: RegroupedProfile }], MemberGroup>(
    '/membership/link',
    signedIn,
  ),
  signInMember: post<[login: { card_id: string; passkey: string } | { upgrade: true }], unknown>(
    '/membership/login',
    signedIn,
  ),
  checkMemberPhone: post<[member: { phone: string; company_id: string }], null>(
    '/membership/phone',
    signedIn,
  ),
  registerOrv: post<[member: OrvRegistration], OrvMember>('/membership/register', signedIn),
  getStampProgram: get<[], StampProgramDetail>('/stamps/program'),
  getStampPeriod: get<[], StampExchangePeriod>('/stamps/period'),
  getStampBalance: get<[], StampBalance>('/stamps/balance', signedIn),
  turnVoucherIntoStamps: post<[voucher: { voucher_code: string }], { total_stamp: number }>(
    '/stamps/voucher',
    signedIn,
  ),

  // One-time codes: for a contact on a channel of choice, then for a purpose of the customer
  getOtpChannels: post<[contact: OtpChannelQuery], OtpChannels>('/otp/channels', guestsToo),
  sendOtp: post<[sending: OtpSending], null>('/otp/send', guestsToo),
  checkOtp: post<[check: OtpCheck], OtpState>('/otp/check', guestsToo),
  confirmOtp: post<
    [code: { otp: string; action?: string; phone?: string; email?: string }],
    OtpAnswer
  >('/otp/confirm', guestsToo),
  sendOtpFor: post<[purpose: CodePurpose, payload: CodePayload], null>(
    '/otp/:purpose/send',
    signedIn,
  ),
  confirmOtpFor: post<[purpose: CodePurpose, payload: CodePayload], OtpAnswer | null>(
    '/otp/:purpose/confirm',
    signedIn,
  ),
  verifyEmail: post<[], null>('/otp/email', signedIn),
  updatePhone: post<[customer: { customer_id: number | string; phone: string }], null>(
    '/otp/phone',
    signedIn,
  ),
};
