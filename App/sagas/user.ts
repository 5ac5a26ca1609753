import UserActions from '@/store/user';
import { baseListen, baseListenInOrder, write } from './workers';

const reads = [
  baseListen(UserActions.userRequest, {
    ask: (api) => api.getProfile(),
    success: UserActions.userSuccess,
    failure: UserActions.userRequestFailure,
  }),
  baseListen(UserActions.userMemberRequest, {
    ask: (api) => api.getMemberSummary(),
    success: UserActions.userMemberSuccess,
    failure: UserActions.userMemberFailure,
  }),
  baseListen(UserActions.userProfileMembershipRequest, {
    ask: (api) => api.getMembershipProfile(),
    success: UserActions.userProfileMembershipSuccess,
    failure: UserActions.userProfileMembershipFailure,
  }),
  baseListen(UserActions.userCheckPointRequest, {
    ask: (api, { data }) => api.checkPoints(data.params),
    success: UserActions.userCheckPointSuccess,
    failure: UserActions.userCheckPointFailure,
  }),
  baseListen(UserActions.userVoucherRequest, {
    ask: (api) => api.getMemberVouchers(),
    success: UserActions.userVoucherSuccess,
    failure: UserActions.userVoucherFailure,
  }),
  baseListen(UserActions.userOnlineVoucherRequest, {
    ask: (api) => api.getOnlineVouchers(),
    success: UserActions.userOnlineVoucherSuccess,
    failure: UserActions.userOnlineVoucherFailure,
  }),
  baseListen(UserActions.userReviewRequest, {
    ask: (api, { data }) => api.getCustomerReviews(data),
    success: UserActions.userReviewSuccess,
    failure: UserActions.userReviewFailure,
  }),
  baseListen(UserActions.userNotificationRequest, {
    ask: (api, { data }) => api.getInbox(data.page),
    success: (page, { data }) =>
      data.page > 1
        ? UserActions.userNotificationPaginationSuccess(page)
        : UserActions.userNotificationSuccess(page),
    failure: UserActions.userNotificationFailure,
  }),
];

const wishlist = [
  baseListen(UserActions.userGetAllWishlistRequest, {
    ask: (api) => api.getWishlist(),
    success: UserActions.userGetWishlistSuccess,
    failure: UserActions.userGetWishlistFailure,
  }),
  // A part of the list never takes the place of the whole one, which the hearts follow.
  baseListen(UserActions.userGetWishlistRequest, {
    ask: (api, { data }) => api.getWishlist(data.wishlistFrom, data.wishlistSize),
    success: UserActions.userGetWishlistPaginationSuccess,
    failure: UserActions.userGetWishlistFailure,
  }),
  baseListenInOrder([
    write(UserActions.userToggleWishlistRequest, {
      // What the back end says about it is all that it answers.
      ask: async (api, { data }) => {
        const response = await api.changeWishlist(data);
        return { ...response, data: { ...response.data, data: response.data?.message ?? '' } };
      },
      success: () => [
        UserActions.userToggleWishlistSuccess(),
        UserActions.userGetAllWishlistRequest(),
      ],
      failure: UserActions.userToggleWishlistFailure,
    }),
  ]),
];

const changes = baseListenInOrder([
  write(UserActions.userUpdate, {
    ask: (api, { data }) => api.updateProfile(data),
    // What the app shows of the customer follows the change.
    success: () => [UserActions.userUpdateSuccess(), UserActions.userRequest()],
    failure: UserActions.userFailure,
  }),
  write(UserActions.userRedeemPointRequest, {
    ask: (api, { data }) => api.redeemPoints(data.params),
    success: UserActions.userRedeemPointSuccess,
    failure: UserActions.userRedeemPointFailure,
  }),
  write(UserActions.userPatchPhoneRequest, {
    ask: (api, { data }) => api.addMissingPhone(data),
    success: () => UserActions.userPatchPhoneSuccess(),
    failure: UserActions.userPatchPhoneFailure,
  }),
]);

export const userWatchers = [...reads, ...wishlist, changes];
