import ArticleActions from '@/store/article';
import HomeActions from '@/store/home';
import InspirationActions from '@/store/inspiration';
import ShopTheLookActions from '@/store/shopTheLook';
import { baseListen } from './workers';

/** The records of the home page and of the content that is edited on the back end. */
export const contentWatchers = [
  baseListen([HomeActions.homeRequest, HomeActions.homeServer], {
    ask: (api) => api.getHome(),
    success: ({ banner, brand }) => [
      HomeActions.homeBannerSuccess(banner),
      HomeActions.homeBrandSuccess(brand),
    ],
    failure: (text) => [HomeActions.homeBannerFailure(text), HomeActions.homeBrandFailure(text)],
    isRetried: true,
  }),
  baseListen(
    InspirationActions.inspirationServer,
    {
      ask: (api, { storeCode, companyCode }) => api.getInspirations(storeCode ?? '', companyCode),
      success: InspirationActions.inspirationSuccess,
      failure: InspirationActions.inspirationFailure,
      isRetried: true,
    },
    [InspirationActions.inspirationInit],
  ),
  baseListen(ArticleActions.articleRequest, {
    ask: (api, { data }) => api.getArticlePage(data),
    success: ArticleActions.articleSuccess,
    failure: ArticleActions.articleFailure,
    isRetried: true,
  }),
  baseListen(
    ShopTheLookActions.stlRequest,
    {
      ask: (api) => api.getShopTheLook(),
      success: ShopTheLookActions.stlSuccess,
      failure: ShopTheLookActions.stlFailure,
      isRetried: true,
    },
    [ShopTheLookActions.initStl],
  ),
];
