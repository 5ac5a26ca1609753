import { Navigate } from '@/navigation/NavigationService';
import { openExternal } from '@/platform/openExternal';
import { itmSuperProperties } from '@/shop/analytics';
import type { CategoryDetail } from '@/types/catalogue';
import type { CustomInspiration, Inspiration } from '@/types/inspiration';
import type { Id } from '@/types/readers';

export const isShown = ({ status }: { status?: Id }) => status !== '0';

/** "Ruang Tamu" → "ruang-tamu" */
export const slugOf = (name = '') => name.replaceAll(' ', '-').toLowerCase();

/** The parameters for the product list that an inspiration of the shop opens. */
export function categoryTarget(
  { name, url_key }: Pick<Inspiration, 'name' | 'url_key'>,
  event: string,
  /** The category that the app loaded last. */
  lastCategory?: CategoryDetail | null,
) {
  const campaign = encodeURI(slugOf(name));
  const key = encodeURI(url_key);
  return {
    itemDetail: {
      data: {
        url_key: key,
        category_id: lastCategory?.url_key === url_key ? (lastCategory.category_id ?? '') : '',
        company_code: 'NWK',
      },
      search: '',
    },
    itmData: { itm_source: `inspiration-${event}-${campaign}`, itm_campaign: campaign, promo: key },
  };
}

/** Where the editors' inspirations are shown: `fromZimo` is set on a promotion page. */
export interface InspirationPlace {
  fromZimo?: boolean;
  micrositeName?: string;
  companyCode?: string;
  /** Passed on to the product list. */
  from?: string;
}

const withHtml = (key: string) => (key.includes('.html') ? key : `${key}.html`);

/** What a link searches for: "…?q=Meja+Makan" → "-meja-makan" */
const wordOf = (link: string) =>
  link.includes('=') ? `-${link.split('=').at(-1)?.replaceAll('+', '-').toLowerCase()}` : '';

const linksOf = ({ image, button }: CustomInspiration) => ({
  image: {
    key: image?.mobile?.image_url_key,
    company: image?.mobile?.company_code,
    page: image?.mobile?.image_page,
    link: image?.mobile?.image_link,
  },
  button: {
    key: button?.mobile?.button_url_key,
    company: button?.mobile?.company_code,
    page: button?.mobile?.button_page,
    link: button?.mobile?.button_link,
  },
});

/** Opens what the picture or the button of an editors' inspiration links to. */
export function openCustomInspiration(
  inspiration: CustomInspiration,
  kind: 'image' | 'button',
  { fromZimo, micrositeName, companyCode, from }: InspirationPlace,
) {
  const { key, company, page, link = '' } = linksOf(inspiration)[kind];
  if (page === 'StaticPage' && company) openExternal(link);
  else if (!key) return;
  else if (page === 'ZimoStatic') {
    const company_code = company || companyCode || '';
    Navigate(page, { itemDetail: { data: { url_key: withHtml(key), url: key, company_code } } });
  } else if (page === 'ProductCataloguePage') {
    const name = (fromZimo && micrositeName) || '';
    const place = kind === 'button' ? 'button' : 'banner';
    const itmData = {
      itm_source: encodeURI(`domvela-${place}-custom-inspiration-${name}${wordOf(link)}`),
      itm_campaign: name || 'none',
    };
    itmSuperProperties(itmData);
    const data = { url_key: key, category_id: '', from };
    Navigate(page, { itemDetail: { data, search: '' }, itmData });
  } else Navigate('ProductDetailPage', { itemData: { url_key: withHtml(key) } });
}
