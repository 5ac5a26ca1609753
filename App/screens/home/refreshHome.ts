import type { UnknownAction } from 'redux';
import CategoryActions from '@/store/category';
import DigitalStampActions from '@/store/digistamp';
import HomeActions from '@/store/home';
import InspirationActions from '@/store/inspiration';
import type { RootState } from '@/store/records';
import ShopTheLookActions from '@/store/shopTheLook';
import UserActions from '@/store/user';
import ZimoActions from '@/store/zimo';

/** What a pull-to-refresh loads into the store; other sections load their own data. */
export const refreshRequests = (
  state: Pick<RootState, 'category' | 'digistamp'>,
): UnknownAction[] => [
  HomeActions.homeRequest(),
  InspirationActions.inspirationServer(),
  ZimoActions.exploreByTrendingRequest(),
  ZimoActions.exploreByCategoryRequest(),
  CategoryActions.favoriteCategoryRequest(),
  UserActions.userVoucherRequest(),
  UserActions.userOnlineVoucherRequest(),
  ShopTheLookActions.stlRequest(),
  // These are missing when the app was started without a connection.
  ...(state.category.payload?.length ? [] : [CategoryActions.categoryTreeRequest()]),
  ...(state.digistamp.period ? [] : [DigitalStampActions.exchangePeriodRequest()]),
];
