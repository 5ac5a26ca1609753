import { contactOf, isSameContact } from '@/basics/contact';
import { isRefused, refusalWith, succeeded } from '@/http/outcome';
import { readThenSend } from '@/http/readThenSend';
import { retryIdempotent } from '@/http/retryIdempotent';
import { sendOnce } from '@/http/sendOnce';
import { serverTime } from '@/http/serverTime';
import { noteChange } from '@/http/tags';
import { withMemberCards } from '@/shop/profileForms';
import { arePointsMissing } from '@/store/customer';
import UserActions from '@/store/user';
import type { ApiResponse } from '@/types/api';
import type { WishlistChange } from '@/types/customer';
import type { ApiClient } from './ApiClient';
import { profileShows } from './profileShows';
import { baseListen, listen, serveChange } from './workers';

const reads = [
  baseListen(UserActions.userRequest, {
    ask: (api) => api.getProfile(),
    success: UserActions.userSuccess,
    failure: (text, _request, response) =>
      UserActions.userRequestFailure(text, !isRefused(response)),
    isRetried: true,
  }),
  baseListen(UserActions.userMemberRequest, {
    ask: (api) => api.getMemberSummary(),
    success: UserActions.userMemberSuccess,
    failure: UserActions.userMemberFailure,
    isRetried: true,
  }),
  baseListen(UserActions.userProfileMembershipRequest, {
    ask: (api) => api.getMembershipProfile(),
    success: UserActions.userProfileMembershipSuccess,
    failure: UserActions.userProfileMembershipFailure,
    isRetried: true,
  }),
  baseListen(UserActions.userVoucherRequest, {
    ask: (api) => api.getMemberVouchers(),
    success: UserActions.userVoucherSuccess,
    failure: UserActions.userVoucherFailure,
    isRetried: true,
  }),
  baseListen(UserActions.userOnlineVoucherRequest, {
    ask: (api) => api.getOnlineVouchers(),
    success: (vouchers, _, { headers }) =>
      UserActions.userOnlineVoucherSuccess(vouchers, serverTime(headers)),
    failure: UserActions.userOnlineVoucherFailure,
    isRetried: true,
  }),
];

/** A new member has points, which no screen has requested yet. */
const newMember = listen(UserActions.userSuccess, (_, state) =>
  arePointsMissing(state) && !state.user.fetchingMember ? UserActions.userMemberRequest() : null,
);

/** The back end answers a change of the wishlist only with a message. */
async function changeWishlist(
  api: ApiClient,
  change: WishlistChange,
): Promise<ApiResponse<string>> {
  const response = await api.changeWishlist(change);
  return { ...response, data: { ...response.data, data: response.data?.message ?? '' } };
}

/** How many hearts were changed since the app began. */
let changeCount = 0;

/** Loads the wishlist again if a heart was changed meanwhile: the answer may lack that. */
async function loadWishlist(api: ApiClient): ReturnType<ApiClient['getWishlist']> {
  const countBefore = changeCount;
  const response = await api.getWishlist();
  return changeCount === countBefore ? response : loadWishlist(api);
}

const wishlist = [
  baseListen(UserActions.userGetAllWishlistRequest, {
    // Not with the tag `wishlist`: after a change, the store updates the hearts itself.
    ask: async (api) => ({ ...(await loadWishlist(api)), providesTags: ['hearts'] }),
    success: (wishes) => UserActions.userGetWishlistSuccess(wishes ?? { items: [] }),
    failure: UserActions.userGetWishlistFailure,
    isRetried: true,
  }),
  // A part of the wishlist never replaces the whole one, which the product hearts read.
  baseListen(UserActions.userGetWishlistRequest, {
    ask: (api, { data }) => api.getWishlist(data.wishlistFrom, data.wishlistSize),
    success: (part) => UserActions.userGetWishlistPaginationSuccess(part ?? { items: [] }),
    failure: UserActions.userGetWishlistFailure,
  }),
  serveChange(UserActions.userToggleWishlistRequest, {
    ask: async (api, { data }) => {
      const response = await retryIdempotent(`wish ${data.sku}`, () => changeWishlist(api, data));
      if (succeeded(response)) changeCount += 1;
      noteChange(['hearts']);
      return response;
    },
    success: (_, { data }) => UserActions.userToggleWishlistSuccess(data),
    // A change without an answer may have been made.
    failure: (text) => [
      UserActions.userToggleWishlistFailure(text),
      UserActions.userGetAllWishlistRequest(),
    ],
  }),
];

const changes = [
  serveChange(UserActions.userUpdate, {
    ask: (api, { data }) => {
      if ('user' in data)
        return retryIdempotent('member cards', () =>
          readThenSend({
            read: api.getProfile,
            send: (profile) => api.updateProfile({ user: withMemberCards(profile, data.user) }),
          }),
        );
      return retryIdempotent('profile', async () => {
        const response = await api.updateProfile(data);
        const failure = refusalWith('Gagal update data profile');
        if (isRefused(response)) return failure;
        // `NOT_BEGUN` is no refusal: an earlier try may have been made though its answer was lost.
        return response.problem === 'NOT_BEGUN' ? { ...failure, problem: 'NOT_BEGUN' } : response;
      });
    },
    success: () => UserActions.userUpdateSuccess(),
    failure: UserActions.userFailure,
    whenLate: UserActions.userInitUpdate,
  }),
  serveChange(UserActions.userPatchPhoneRequest, {
    ask: (api, { data }) =>
      sendOnce({
        names: ['phone'],
        choice: data,
        send: () => api.addMissingPhone(data),
        ...profileShows(api, ({ phone }) => isSameContact(data.phone, phone)),
      }),
    success: (_, { data }) => UserActions.userPatchPhoneSuccess(contactOf(data.phone)),
    failure: UserActions.userPatchPhoneFailure,
  }),
];

export const userWatchers = [...reads, newMember, ...wishlist, ...changes];
