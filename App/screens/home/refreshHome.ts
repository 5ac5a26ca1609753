import type { UnknownAction } from 'redux';
import CategoryActions from '@/store/category';
import { customerOf } from '@/store/customer';
import HomeActions from '@/store/home';
import InspirationActions from '@/store/inspiration';
import type { RootState } from '@/store/records';
import ShopTheLookActions from '@/store/shopTheLook';
import UserActions from '@/store/user';
import ZimoActions from '@/store/zimo';

/** What a pull loads anew. Sections with a request of their own keep what they have. */
export const refreshRequests = (
  state: Pick<RootState, 'auth' | 'user' | 'category'>,
): UnknownAction[] => [
  HomeActions.homeRequest(),
  InspirationActions.inspirationServer(),
  ZimoActions.exploreByTrendingRequest(),
  ZimoActions.exploreByCategoryRequest(),
  CategoryActions.favoriteCategoryRequest(),
  UserActions.userVoucherRequest(),
  UserActions.userOnlineVoucherRequest(),
  ShopTheLookActions.stlRequest(),
  ...(customerOf(state)?.is_paid_member ? [UserActions.userMemberRequest()] : []),
  // A start without a connection leaves the menu empty.
  ...(state.category.payload?.length ? [] : [CategoryActions.categoryTreeRequest()]),
];
