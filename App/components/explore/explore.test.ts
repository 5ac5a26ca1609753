import type { RecommendationAnswer } from '@/types/recommendation';
import {
  type RecommendationHost,
  recommendationOrigins,
  recommendedModule,
} from './recommendations';
import { tileListParams } from './tileLinks';

test.each([
  [{ url_key: 'meja.html', target_link: 'https://a.example/?x=1&cat=meja+makan' }, 'meja-makan'],
  [{ url_key: 'meja.html', target_link: 'meja' }, 'meja'],
  [{ url_key: 'meja.html' }, ''],
])('the tile %j belongs to the campaign "%s"', (tile, campaign) => {
  expect(tileListParams(tile)).toEqual({
    itemDetail: { data: { url_key: 'meja.html' }, search: '' },
    itmData: { itm_campaign: campaign, itm_source: `mini-category-homepage-${campaign}` },
  });
});

test('the first module for recommendations is shown, whatever comes before it', () => {
  const modules = ['Top Picks', 'Recommended For You', 'recommended too'].map((module_name) => ({
    module_name,
    module_id: module_name,
    data: [],
  }));
  const answer: Partial<RecommendationAnswer> = { data_module: modules };
  expect(recommendedModule(answer)?.module_id).toBe('Recommended For You');
  expect(recommendedModule({ data_module: modules.slice(0, 1) })).toBeUndefined();
  expect(recommendedModule({})).toBeUndefined();
});

test.each<[RecommendationHost, campaign: string, source: string, lastSeen: string]>([
  [{ home: true }, 'homepage-product-recommendation', 'homepage', 'homepage'],
  [{ fromWishlist: true }, 'wishlist-product-recommendation', 'wishlist', 'homepage'],
  [
    { fromZimo: true, micrositeName: 'promo', fromWishlist: true },
    'promo',
    'microsite-promo',
    'microsite-promo',
  ],
])('recommendations on %j have the campaign %s', (host, itm_campaign, source, place) => {
  expect(recommendationOrigins(host)).toEqual({
    recommended: { itm_campaign, itm_source: `product-recommendation-${source}` },
    lastSeen: { itm_campaign, itm_source: `product-last-seen-${place}` },
    wishlist: { itm_campaign, itm_source: `product-wishlist-${place}` },
  });
});
