import { entryOf } from '@/basics/entryOf';
import { openContent } from '@/navigation/openContent';
import { eventType, setItmOrigin, trackMixpanel } from '@/shop/analytics';
import type { HeaderButton, HeaderDescriptionEntry } from '@/types/content';

export function openButton({ buttonPageDirectory: dir = '', buttonUrlKey = '' }: HeaderButton) {
  openContent({
    dir: dir === 'StaticPage' ? 'Browser' : dir,
    address: buttonUrlKey,
    params: { itemDetail: { data: { url_key: buttonUrlKey }, search: '' } },
  });
  trackMixpanel(eventType.TNC_BUTTON_BELANJA_SEKARANG, { Name: buttonUrlKey });
}

/** What the url keys of a company's pages begin with. */
const segments: Partial<Record<string, string>> = { ZBT: 'orv/', NWK: 'domvela/' };

/** The parameters for the page that the picture of a banner opens. */
export function headerTarget({ urlKey = '' }: HeaderDescriptionEntry, companyCode = '') {
  const segment = entryOf(segments, companyCode) ?? '';
  const routeKey = urlKey.startsWith(segment) ? urlKey.slice(segment.length) : urlKey;
  const itm_campaign = (urlKey.split('/').at(-1) ?? '').replace('.html', '');
  return {
    key: `CMSBlock-Desc${routeKey}`,
    params: {
      itemData: { url_key: urlKey },
      itemDetail: { data: { url_key: routeKey, company_code: companyCode }, search: '' },
      itmData: {
        itm_source: `header-description-category-${itm_campaign}`,
        itm_campaign,
        promo: urlKey,
      },
    },
  };
}

export function openPicture(entry: HeaderDescriptionEntry, companyCode?: string) {
  const { dir = '', urlLink } = entry;
  if (entry.imageAction !== 'redirect' || !dir) return;
  const target = headerTarget(entry, companyCode);
  if (dir.toLowerCase() !== 'browser') setItmOrigin(target.params.itmData.itm_source);
  openContent({ dir, address: urlLink, ...target });
}
