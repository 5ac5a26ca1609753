import { get } from '@/http/define';
import { CustomValues, HomeContent, PromoBanner, PromoEvent, ShopTheLook } from '@/types/content';
import {
  IdeasAnswer,
  Inspiration,
  InspirationPromotion,
  type PromotionType,
} from '@/types/inspiration';
import { list, maybe, orEmpty, record } from '@/types/readers';

/** While there is no such event, the answer may have no data at all. */
const eventAnswer = () => orEmpty(record({ event: maybe(PromoEvent) }));

export const home = {
  getHome: get(() => HomeContent)('/home', { providesTags: ['offers'] }),
  getFlashSale: get(eventAnswer)<[urlKey?: string]>(
    '/events?event=flash-sale&storeCode=&platform=mobile&from=homepage&urlKey',
    { providesTags: ['offers'] },
  ),
  getDailyDeals: get(eventAnswer)('/events?event=daily-deals&storeCode=', {
    providesTags: ['offers'],
  }),
  getInspirations: get(() => list(Inspiration))<[storeCode: string, companyCode?: string]>(
    '/inspirations?storeCode&company_code',
  ),
  getIdeas: get(() => orEmpty(IdeasAnswer))<[menuId: number | string]>(
    '/inspirations/ideas?device=Mobile&menu_id&company_code=NWK',
  ),
  // The blank after `storeCode=` is no typo: the back end's interface has it.
  getOfficialStores: get(() => list(InspirationPromotion))(
    '/inspirations/promotions?storeCode= &type=official_store',
    { providesTags: ['offers'] },
  ),
  getPromotions: get(() => list(InspirationPromotion))<[type: PromotionType]>(
    '/inspirations/promotions?storeCode=&type',
    { providesTags: ['offers'] },
  ),
  getPromoBanner: get(() => list(PromoBanner))('/misc/promo-banner'),
  getCustom: get(() => orEmpty(CustomValues))<[identifier: string]>('/misc/custom/:identifier'),
  getShopTheLook: get(() => list(ShopTheLook))('/zimo/shop-the-look'),
};
