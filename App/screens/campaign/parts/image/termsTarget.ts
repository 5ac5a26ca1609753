import type { CampaignPicture } from '@/types/campaign';

/** The page that the button below a picture's terms opens, with its parameters. */
export function termsTarget(picture: CampaignPicture, event: string) {
  const { dir_link_tnc: dir, target_url_key_tnc } = picture;
  const link = picture.img_link_tnc?.trim() ?? '';
  const itmData = {
    itm_source: `banner-pop-up-${event}-${link.replace('.html', '')}`,
    itm_campaign: event,
  };
  const url_key = dir === 'StaticPage' ? link : target_url_key_tnc;
  return {
    itmData,
    dir,
    address: link,
    params: { itemDetail: { data: { url_key }, search: '' }, itmData },
  };
}
