import type { CampaignText } from '@/types/campaign';
import type { CampaignPage } from '../../partProps';

/** What the button's link searches for: "…?keyword=Sofa+Murah" → "-sofa-murah". */
const termOf = (link = '') =>
  link.includes('=') ? `-${link.split('=').at(-1)?.replaceAll('+', '-').toLowerCase()}` : '';

/** The page that the button below a text opens, with its parameters. */
export function buttonTarget(text: CampaignText, page: CampaignPage) {
  const { dir, button_link, textLink, target_url_key: url_key = '' } = text;
  const itmData = {
    itm_source: `domvela-button-${page.event}${termOf(button_link)}`,
    itm_campaign: page.event,
  };
  const to = (route: string, params = {}) => ({
    itmData,
    dir: route,
    address: textLink || button_link,
    params,
    key: `Promo-${url_key}`,
  });
  switch (dir) {
    case undefined:
    case '':
      return to('Homepage', { screen: 'Profile', params: { fromMarketplaceAcquisition: true } });
    case 'ProductCataloguePage':
      return to(dir, { itemDetail: { data: { url_key }, search: '' }, itmData });
    case 'ProductDetailPage':
      return to(dir, { itemData: { url_key } });
    case 'OrderStatusDetail':
      return to(dir, { orderData: { order_id: page.marketplaceAcquisition?.order ?? '' } });
    case 'ZimoStatic':
      return to('PromoPage', {
        itemDetail: {
          data: {
            url_key: url_key.replace('.html', ''),
            company_code: text.target_company_code || page.companyCode,
          },
        },
      });
    default:
      return to(dir);
  }
}
