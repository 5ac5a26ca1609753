import type { GenericSchema } from 'valibot';
import { DeviceRegistration, ForgottenPassword, SignedInCustomer } from '@/types/account';
import { Cart } from '@/types/cart';
import { CategoryData, CategoryNode, CategoryRecommendation } from '@/types/category';
import { HomeBanner, HomeBrand } from '@/types/content';
import {
  InboxPage,
  MemberSummary,
  MembershipProfile,
  MemberVouchers,
  OnlineVouchers,
  UserProfile,
  Wishlist,
} from '@/types/customer';
import { Inspiration } from '@/types/inspiration';
import { list, text } from '@/types/readers';
import { SavedReceipt } from '@/types/receipt';
import { StoreNewRetailData } from '@/types/store';

/** How the records that outlive the app are read: an earlier version may have written them. */
export const kept: Record<string, Record<string, GenericSchema>> = {
  auth: {
    user: SignedInCustomer,
    forgetPass: ForgottenPassword,
    dataDeviceToken: DeviceRegistration,
  },
  storeNewRetail: { data: StoreNewRetailData },
  user: {
    user: UserProfile,
    member: MemberSummary,
    profileMembership: MembershipProfile,
    voucher: MemberVouchers,
    onlineVoucher: OnlineVouchers,
    wishlist: Wishlist,
    wishlistPagination: Wishlist,
    notification: InboxPage,
  },
  category: {
    payload: list(CategoryNode),
    data: CategoryData,
    categoryRecommendation: list(CategoryRecommendation),
    favoriteCategory: list(CategoryNode),
  },
  home: { brand: list(HomeBrand), banner: list(HomeBanner) },
  inspiration: { data: list(Inspiration) },
  cart: { data: Cart },
  prevSearch: { data: list(text) },
  orderOfflineNonMember: { orderList: list(SavedReceipt) },
};
