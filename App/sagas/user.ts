import { put } from 'redux-saga/effects';
import { isSameContact } from '@/basics/contact';
import { entryOf } from '@/basics/entryOf';
import { fullName } from '@/basics/format';
import { answered, isRefused, refused, succeeded } from '@/http/outcome';
import { notMade, sendOnce } from '@/http/sendOnce';
import { arePointsMissing } from '@/store/customer';
import UserActions from '@/store/user';
import type { ApiResponse, Subject } from '@/types/api';
import type { ProfileChange, UserProfile, WishlistChange } from '@/types/customer';
import type { ApiClient } from './ApiClient';
import { profileShows } from './profileShows';
import { baseListen, baseListenInOrder, listen, onSubject, type Watcher, write } from './workers';

const reads = [
  baseListen(UserActions.userRequest, {
    ask: (api) => api.getProfile(),
    success: UserActions.userSuccess,
    failure: (text, _request, response) =>
      UserActions.userRequestFailure(text, !isRefused(response)),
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
        ? UserActions.userNotificationPaginationSuccess(page ?? { ...data, is_last_page: true })
        : UserActions.userNotificationSuccess(page),
    failure: UserActions.userNotificationFailure,
  }),
];

/** Whoever has just become a member has points, which no screen has asked for yet. */
const newMember: Watcher = ({ getState }) => [
  listen(UserActions.userSuccess, function* work() {
    const state = getState();
    if (arePointsMissing(state) && !state.user.fetchingMember)
      yield put(UserActions.userMemberRequest());
  }),
];

/** The back end answers a change of the wishlist only with a message. */
const withText = <Answer>(response: ApiResponse<Answer>): ApiResponse<string> => ({
  ...response,
  data: { ...response.data, data: response.data?.message ?? '' },
});

async function isMade(api: ApiClient, { method, sku }: WishlistChange) {
  const response = await api.getWishlist();
  if (!succeeded(response)) return withText(response);
  const isListed = response.data?.data?.items.some(({ variants }) => variants[0]?.sku === sku);
  return Boolean(isListed) === (method === 'add') ? answered('') : notMade;
}

/** The hearts follow each change by themselves, unless its end is known only later. */
async function changeWishlist(api: ApiClient, change: WishlistChange) {
  const response = withText(await api.changeWishlist(change));
  return { ...response, changes: ['wishlist', 'hearts'] satisfies Subject[] };
}

const wishlist = [
  onSubject('hearts', UserActions.userGetAllWishlistRequest),
  baseListen(UserActions.userGetAllWishlistRequest, {
    ask: async (api) => ({ ...(await api.getWishlist()), shows: [] }),
    success: (known) => UserActions.userGetWishlistSuccess(known ?? { items: [] }),
    failure: UserActions.userGetWishlistFailure,
  }),
  // A part of the wishlist never replaces the whole one, which the product hearts read.
  baseListen(UserActions.userGetWishlistRequest, {
    ask: (api, { data }) => api.getWishlist(data.wishlistFrom, data.wishlistSize),
    success: (part) => UserActions.userGetWishlistPaginationSuccess(part ?? { items: [] }),
    failure: UserActions.userGetWishlistFailure,
  }),
  baseListenInOrder([
    write(UserActions.userToggleWishlistRequest, {
      ask: (api, { data }) =>
        sendOnce(
          ['wish', data],
          () => changeWishlist(api, data),
          () => isMade(api, data),
        ),
      success: (_, { data }) => UserActions.userToggleWishlistSuccess(data),
      failure: UserActions.userToggleWishlistFailure,
    }),
  ]),
];

/** Whether the profile holds what a form or the page of a member card has changed. */
function isSavedIn(profile: UserProfile, change: ProfileChange): boolean {
  const [wanted, held]: [object, Record<string, unknown>] =
    'user' in change
      ? [change.user.group, { ...profile.group }]
      : [change, { ...profile, full_name: fullName(profile) }];
  const textOf = (value: unknown) => String(value ?? '').trim();
  return Object.entries(wanted).every(
    ([name, value]) => textOf(value) === textOf(entryOf(held, name)),
  );
}

const changes = baseListenInOrder([
  write(UserActions.userUpdate, {
    ask: async (api, { data }) => {
      const response = await sendOnce(
        ['profile', data],
        () => api.updateProfile(data),
        () => profileShows(api, (profile) => isSavedIn(profile, data)),
      );
      const isForm = !('user' in data);
      return isForm && isRefused(response) ? refused('Gagal update data profile') : response;
    },
    success: () => UserActions.userUpdateSuccess(),
    failure: UserActions.userFailure,
  }),
  write(UserActions.userRedeemPointRequest, {
    ask: (api, { data }) => api.redeemPoints(data.params),
    success: UserActions.userRedeemPointSuccess,
    failure: UserActions.userRedeemPointFailure,
  }),
  write(UserActions.userPatchPhoneRequest, {
    ask: (api, { data }) =>
      sendOnce(
        ['phone', data],
        () => api.addMissingPhone(data),
        () => profileShows(api, ({ phone }) => isSameContact(data.phone, phone)),
      ),
    success: () => UserActions.userPatchPhoneSuccess(),
    failure: UserActions.userPatchPhoneFailure,
  }),
]);

export const userWatchers = [...reads, newMember, ...wishlist, changes];
