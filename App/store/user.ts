import type {
  InboxPage,
  MemberCard,
  MemberSummary,
  MembershipProfile,
  MemberVouchers,
  OnlineVouchers,
  RequestedProfileChange,
  UserProfile,
  Wishes,
  Wishlist,
  WishlistChange,
  WishlistRange,
} from '@/types/customer';
import { noFields, storeRecord, withCallback, withData, withErr } from './storeRecord';

interface WishedProducts {
  items: { variants: { sku: string }[] }[];
}

/** Lists show the first variant of a product: the heart belongs to that variant. */
export const wishesOf = ({ items }: WishedProducts): Wishes => ({
  skus: items.map(({ variants }) => variants[0]?.sku ?? ''),
});

function wishesAfter({ skus }: Wishes, { method, sku }: WishlistChange): Wishes {
  const otherSkus = skus.filter((other) => other !== sku);
  return { skus: method === 'add' ? [sku, ...otherSkus] : otherSkus };
}

const initialState = {
  user: null as UserProfile | null,
  fetching: false,
  /** Shared by most requests of this record: read it as soon as a request ends. */
  err: null as string | null,
  /** The request for the profile got no usable answer, so another try may work. */
  isUnanswered: false,
  fetchingUpdate: false,
  successUpdate: false,
  errUpdate: null as string | null,

  member: {} as Partial<MemberSummary>,
  fetchingMember: false,
  profileMembership: null as MembershipProfile | null,
  fetchingProfileMembership: false,
  point: null as { point: number } | null,
  fetchingPoint: false,
  redeem: null as { voucher_code: string } | null,
  fetchingRedeem: false,

  /** An empty list until the vouchers are loaded. */
  voucher: [] as MemberVouchers | never[],
  fetchingVoucher: false,
  errVoucher: null as string | null,
  onlineVoucher: null as OnlineVouchers | null,
  /** The server's time when it sent `onlineVoucher`. */
  onlineVoucherAt: 0,
  fetchingOnlineVoucher: false,
  errOnlineVoucher: null as string | null,

  /** All that is wished for; the product hearts read it. Null until it has loaded. */
  wishlist: null as Wishes | null,
  /** The part of the wishlist that was requested last. */
  wishlistPagination: {} as Partial<Wishlist> | null,
  fetchingWishlist: false,
  fetchingWishlistPagination: false,
  successWishlist: false,
  errWishlist: null as string | null,

  review: null as unknown,
  fetchingReview: false,

  /** The first page of the inbox; the screen keeps the further ones. */
  notification: null as InboxPage | null,
  notificationPage: null as number | null,
  notificationLastPage: false,
  fetchingNotification: false,
  successNotification: false,

  deviceToken: '',
  fetchingPatchPhone: false,
  successPatchPhone: false,
  errPatchPhone: null as string | null,
};

const wishlistIdle = {
  fetchingWishlist: false,
  fetchingWishlistPagination: false,
  errWishlist: null,
};
const patchPhoneIdle = { fetchingPatchPhone: false, errPatchPhone: null, successPatchPhone: false };

const user = storeRecord(
  initialState,
  (define) => ({
    userRequest: define(noFields, { fetching: true, err: null, isUnanswered: false }),
    userSuccess: define(
      (user: UserProfile) => ({ user }),
      (_, { user }) => ({ fetching: false, err: null, isUnanswered: false, user }),
    ),
    /** The profile could not be loaded; `userFailure` belongs to its update. */
    userRequestFailure: define(
      (err: string, isUnanswered = false) => ({ err, isUnanswered }),
      (_, { err, isUnanswered }) => ({ fetching: false, err, isUnanswered }),
    ),
    userUpdate: define(withCallback<RequestedProfileChange>, {
      fetchingUpdate: true,
      errUpdate: null,
    }),
    userUpdateSuccess: define(noFields, {
      fetchingUpdate: false,
      errUpdate: null,
      successUpdate: true,
    }),
    userFailure: define(withErr, (_, { err }) => ({
      fetchingUpdate: false,
      errUpdate: err,
      successUpdate: false,
    })),
    userInit: define(noFields, { fetching: false, err: null }),
    userInitUser: define(noFields, {
      fetching: false,
      err: null,
      user: null,
      errUpdate: null,
      errVoucher: null,
    }),
    userInitUpdate: define(noFields, {
      fetchingUpdate: false,
      errUpdate: null,
      successUpdate: false,
    }),
    userDeviceTokenSave: define(withData<string>, (_, { data }) => ({ deviceToken: data })),

    // Member card and points
    userMemberRequest: define(noFields, { fetchingMember: true, err: null }),
    userMemberSuccess: define(withData<MemberSummary>, (_, { data }) => ({
      fetchingMember: false,
      err: null,
      member: data,
    })),
    userMemberFailure: define(withErr, (_, { err }) => ({ fetchingMember: false, err })),
    userProfileMembershipRequest: define(noFields, { fetchingProfileMembership: true, err: null }),
    userProfileMembershipSuccess: define(withData<MembershipProfile>, (_, { data }) => ({
      fetchingProfileMembership: false,
      err: null,
      profileMembership: data,
    })),
    userProfileMembershipFailure: define(withErr, (_, { err }) => ({
      fetchingProfileMembership: false,
      err,
    })),
    userInitPoint: define(noFields, { point: null }),

    // Vouchers; the loaded ones stay until newer ones are loaded
    userVoucherRequest: define((data?: unknown) => ({ data }), {
      fetchingVoucher: true,
      errVoucher: null,
    }),
    userVoucherSuccess: define(
      (voucher: MemberVouchers) => ({ voucher }),
      (_, { voucher }) => ({ fetchingVoucher: false, errVoucher: null, voucher }),
    ),
    userVoucherFailure: define(withErr, (_, { err }) => ({
      fetchingVoucher: false,
      errVoucher: err,
    })),
    userOnlineVoucherRequest: define(noFields, {
      fetchingOnlineVoucher: true,
      errOnlineVoucher: null,
    }),
    userOnlineVoucherSuccess: define(
      (data: OnlineVouchers, answeredAt = 0) => ({ data, answeredAt }),
      (_, { data, answeredAt }) => ({
        onlineVoucher: data,
        onlineVoucherAt: answeredAt,
        fetchingOnlineVoucher: false,
        errOnlineVoucher: null,
      }),
    ),
    userOnlineVoucherFailure: define(
      (error: string) => ({ error }),
      (_, { error }) => ({ fetchingOnlineVoucher: false, errOnlineVoucher: error }),
    ),

    // Wishlist
    userGetAllWishlistRequest: define(noFields, {
      fetchingWishlist: true,
      errWishlist: null,
      successWishlist: false,
    }),
    userGetWishlistRequest: define(withCallback<WishlistRange, Wishlist>, {
      fetchingWishlistPagination: true,
      errWishlist: null,
      successWishlist: false,
    }),
    userGetWishlistSuccess: define(
      (wishlist: Wishlist) => ({ wishlist: wishesOf(wishlist) }),
      (_, { wishlist }) => ({ ...wishlistIdle, wishlist, successWishlist: true }),
    ),
    userGetWishlistPaginationSuccess: define(
      (wishlistPagination: Wishlist) => ({ wishlistPagination }),
      (_, { wishlistPagination }) => ({
        ...wishlistIdle,
        wishlistPagination,
        successWishlist: true,
      }),
    ),
    userGetWishlistFailure: define(withErr, (_, { err }) => ({
      ...wishlistIdle,
      errWishlist: err,
      successWishlist: false,
    })),
    /** The callback gets the back end's message, which may be empty after a success. */
    userToggleWishlistRequest: define(withCallback<WishlistChange, string>, {
      fetchingWishlist: true,
      err: null,
      successWishlist: false,
    }),
    userToggleWishlistSuccess: define(
      (change?: WishlistChange) => ({ change }),
      ({ wishlist }, { change }) => ({
        ...wishlistIdle,
        wishlist: wishlist && change ? wishesAfter(wishlist, change) : wishlist,
        successWishlist: true,
      }),
    ),
    userToggleWishlistFailure: define(withErr, (_, { err }) => ({
      fetchingWishlist: false,
      err,
      successWishlist: false,
    })),

    // Inbox
    userNotificationSuccess: define(withData<InboxPage | null>, (_, { data }) => ({
      fetchingNotification: false,
      err: null,
      notification: data,
      notificationLastPage: data?.is_last_page ?? false,
      notificationPage: data?.page ?? null,
      successNotification: true,
    })),

    // A missing phone number
    userPatchPhoneRequest: define(withCallback<{ phone: string }>, {
      ...patchPhoneIdle,
      fetchingPatchPhone: true,
    }),
    /** Stores the number at once, or the app would ask for it again until the profile is loaded. */
    userPatchPhoneSuccess: define(
      (phone?: string) => ({ phone }),
      ({ user }, { phone }) => ({
        ...patchPhoneIdle,
        successPatchPhone: true,
        ...(user && phone && { user: { ...user, phone } }),
      }),
    ),
    userPatchPhoneFailure: define(
      (error: string) => ({ error }),
      (_, { error }) => ({ ...patchPhoneIdle, errPatchPhone: error }),
    ),
    userPatchPhoneReset: define(noFields, patchPhoneIdle),

    // Offered to code added by a build: the app itself uses none of these.
    userLogout: define(noFields),

    userInitMember: define(noFields, { member: {}, fetchingMember: false, err: null }),
    userInitProfileMembership: define(noFields, {
      profileMembership: null,
      fetchingProfileMembership: false,
      err: null,
    }),
    userCheckPointRequest: define(withData<{ params: MemberCard }>, {
      fetchingPoint: true,
      err: null,
      point: null,
    }),
    userCheckPointSuccess: define(
      (point: { point: number }) => ({ point }),
      (_, { point }) => ({ fetchingPoint: false, err: null, point }),
    ),
    userCheckPointFailure: define(withErr, (_, { err }) => ({ fetchingPoint: false, err })),
    userRedeemPointRequest: define(
      withData<{ params: MemberCard & { balance: number | string } }>,
      { fetchingRedeem: true, err: null, redeem: null },
    ),
    userRedeemPointSuccess: define(
      (redeem: { voucher_code: string }) => ({ redeem }),
      (_, { redeem }) => ({ fetchingRedeem: false, err: null, redeem }),
    ),
    userRedeemPointFailure: define(withErr, (_, { err }) => ({ fetchingRedeem: false, err })),
    userInitRedeem: define(noFields, { fetchingRedeem: false, redeem: null, err: null }),

    userInitVoucher: define(noFields, { voucher: [], errVoucher: null, onlineVoucher: null }),
    userResetWishlist: define(noFields, { ...wishlistIdle, successWishlist: false }),
    userInitWishlist: define(noFields, {
      ...wishlistIdle,
      wishlist: null,
      wishlistPagination: null,
      successWishlist: false,
    }),

    userNotificationRequest: define(withCallback<{ page: number }, InboxPage | null>, {
      fetchingNotification: true,
      err: null,
      successNotification: false,
    }),
    userNotificationPaginationSuccess: define(withData<Omit<InboxPage, 'rows'>>, (_, { data }) => ({
      fetchingNotification: false,
      err: null,
      notificationLastPage: data.is_last_page,
      notificationPage: data.page,
    })),
    userNotificationFailure: define(withErr, (_, { err }) => ({
      successNotification: false,
      fetchingNotification: false,
      err,
    })),

    userReviewRequest: define((data?: unknown) => ({ data }), { fetchingReview: true, err: null }),
    userReviewSuccess: define(
      (review: unknown) => ({ review }),
      (_, { review }) => ({ fetchingReview: false, err: null, review }),
    ),
    userReviewFailure: define(withErr, (_, { err }) => ({ fetchingReview: false, err })),
  }),
  { customerBound: true },
);

export const { INITIAL_STATE, reducer, types: UserTypes } = user;
export default user.creators;
