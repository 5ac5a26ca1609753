import { openContent } from '@/navigation/openContent';
import type { TrackingOrigin } from '@/navigation/params';
import { eventType, measurement, setItmOrigin, trackMixpanel } from '@/shop/analytics';
import type { CmsTile } from '@/types/content';

/** The page that shows a block. */
export interface BlockPlace {
  urlKey?: string;
  companyCode?: string;
  itmData?: TrackingOrigin;
}

const PROMOTIONS = ['promotions', 'promo-brand'];

const withoutStart = (text: string, start: string) =>
  text.startsWith(start) ? text.slice(start.length) : text;

/** The word that a tile's address searches for: "…?q=kasur+lipat" → "kasur-lipat". */
const wordOf = (address: string) => encodeURI((address.split('=')[1] ?? '').replaceAll('+', '-'));

/** The parameters for the page that a tile opens, and the properties of its analytics event. */
export function tileTarget(tile: CmsTile, { companyCode = '', itmData = {} }: BlockPlace) {
  const { url_key = '', title, target_url } = tile;
  const urlKey = withoutStart(url_key, companyCode === 'ZBT' ? 'orv/' : '/');
  const term = target_url?.includes('?') ? wordOf(target_url) : urlKey;
  const origin: TrackingOrigin = {
    itm_source: `mini-category-category-${term}`,
    itm_campaign: itmData.itm_campaign || term,
    ...(itmData.itm_uid && { itm_uid: itmData.itm_uid }),
  };
  return {
    key: `CMSBlock-${urlKey}`,
    params: {
      itemDetail: { data: { url_key: urlKey, company_code: companyCode }, search: '' },
      itmData: origin,
      parentData: [{ name: title }],
    },
    properties: {
      Name: title || url_key,
      'ITM Campaign': origin.itm_campaign,
      'ITM Source': origin.itm_source,
      ...(itmData.itm_uid && { 'ITM UID': itmData.itm_uid }),
    },
  };
}

export function openTile(tile: CmsTile, place: BlockPlace) {
  const { url_key = '', name, dir, target_link } = tile;
  if (url_key.split('/').some((part) => PROMOTIONS.includes(part)))
    measurement.logEvent('view_promotion', { promotion_id: url_key, promotion_name: name });
  else measurement.logEvent('select_content', { content_type: 'category', item_id: url_key });

  const { key, params, properties } = tileTarget(tile, place);
  setItmOrigin(params.itmData.itm_source ?? '');
  if (place.urlKey?.includes('jual/'))
    trackMixpanel(eventType.MINI_BLOCK_SEARCH, {
      'Mini Block Name': properties.Name || properties['ITM Campaign'],
    });
  trackMixpanel(eventType.MINI_BLOCK, properties);

  openContent({ dir, address: target_link, params, key });
}
