import { get, post } from '@/http/define';
import type { Enquiry } from '@/types/account';
import {
  InboxPage,
  type ProfileChange,
  UserProfile,
  Wishlist,
  type WishlistChange,
} from '@/types/customer';
import { anything, nothing, orNull } from '@/types/readers';
import { signedIn } from './options';

export const profile = {
  getProfile: get(() => UserProfile)('/customer/profile', {
    ...signedIn,
    providesTags: ['profile'],
  }),
  updateProfile: post(() => nothing)<[change: ProfileChange]>('/customer/profile', {
    ...signedIn,
    invalidatesTags: ['profile'],
  }),
  addMissingPhone: post(() => nothing)<[customer: { phone: string }]>('/customer/phone', {
    ...signedIn,
    invalidatesTags: ['profile'],
  }),
  /** Without arguments, the whole wishlist. */
  getWishlist: get(() => orNull(Wishlist))<[from?: number, size?: number]>('/wishlist?from&size', {
    ...signedIn,
    providesTags: ['wishlist'],
  }),
  changeWishlist: post(() => nothing)<[change: WishlistChange]>('/wishlist', {
    ...signedIn,
    invalidatesTags: ['wishlist'],
  }),
  getInbox: get(() => orNull(InboxPage))<[page: number]>('/customer/inbox?page', {
    ...signedIn,
    providesTags: ['inbox'],
  }),

  // Offered to code added by a build: the app itself uses none of these.
  getCustomerReviews: post(() => anything)<[query: unknown]>('/customer/reviews', signedIn),
  sendEnquiry: post(() => nothing)<[enquiry: Enquiry]>('/misc/enquiry'),
};
