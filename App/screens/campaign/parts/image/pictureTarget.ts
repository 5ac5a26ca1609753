import { entryOf } from '@/basics/entryOf';
import type { CampaignPicture } from '@/types/campaign';
import type { CampaignPage } from '../../partProps';

const prefixes: Partial<Record<string, string>> = {
  static: 'domvela-static-banner-',
  'static-2-image': 'domvela-mini-block-',
  'custom-image': 'domvela-custom-image-',
  'custom-image-static': 'domvela-custom-image-',
  'custom-image-slider': 'domvela-custom-image-',
  carousel: 'domvela-slider-',
  'carousel-2-image': 'domvela-slider-',
};

/** What a link searches for: "…?q=Sofa+Diskon%" → "-sofa-diskon-persen". */
function termOf(link = '') {
  const term = link.split('=')[1];
  return term ? `-${term.replace('%', '-persen').replaceAll('+', '-').toLowerCase()}` : '';
}

/** Pages of the content platform, whose keys don't end in ".html". */
const isCampaign = (dir: string) => dir === 'ZimoStatic' || dir === 'PromoPage';

/** The page that a picture opens, with its parameters; `type` is the layout of the pictures. */
export function pictureTarget(picture: CampaignPicture, type: string, page: CampaignPage) {
  const { dir = '', img_link, target_url_key = '', target_company_code, category_id } = picture;
  if (dir === 'StaticPage' || dir === 'Browser')
    return { dir: 'Browser', address: img_link, params: {} };

  const isCompleteKey = !target_url_key || target_url_key.includes('.html') || isCampaign(dir);
  const url_key = isCompleteKey ? target_url_key : `${target_url_key}.html`;
  const data = {
    url_key,
    category_id,
    url: img_link,
    from: page.from,
    company_code: target_company_code || page.companyCode,
  };
  const event = page.event.toLowerCase();
  const itmData = {
    itm_source: `${entryOf(prefixes, type) ?? ''}${event}${termOf(img_link)}`,
    itm_campaign:
      event === 'semua-promosi'
        ? `${event}-${url_key.replace('.html', '').replaceAll('/', '-')}`
        : event,
  };
  if (dir === 'ProfilePage') return { itmData, dir: 'Homepage', params: { screen: 'Profile' } };
  return {
    itmData,
    dir,
    params:
      dir === 'ProductDetailPage'
        ? { itemData: data, itmParameter: itmData }
        : { itemDetail: { data }, itmData },
  };
}
