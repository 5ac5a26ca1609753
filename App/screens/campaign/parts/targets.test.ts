import type { CampaignPicture, CampaignText } from '@/types/campaign';
import type { CampaignPage } from '../partProps';
import { pictureTarget } from './image/pictureTarget';
import { termsTarget } from './image/termsTarget';
import { buttonTarget } from './text/buttonTarget';

const page: CampaignPage = {
  event: 'Flash-Sale',
  from: 'flash-sale',
  companyCode: 'NWK',
  urlKey: 'flash-sale',
  date: '',
  time: '',
  toggleWishlist: () => {},
  callSnackbar: () => {},
};
const link = 'https://domvela.test/?q=Sofa+Diskon%';
const origin = (itm_source: string, itm_campaign = 'flash-sale') => ({ itm_source, itm_campaign });
const sofa = { url_key: 'sofa.html', company_code: 'NWK', from: 'flash-sale', url: link };

describe('Where a tap on a campaign leads', () => {
  test.each<[string, Partial<CampaignPicture>, object]>([
    [
      'a product',
      { dir: 'ProductDetailPage', target_url_key: 'sofa.html' },
      { dir: 'ProductDetailPage', params: { itemData: sofa } },
    ],
    [
      'a list, by a key without its ending',
      { dir: 'ProductCataloguePage', target_url_key: 'sofa' },
      { dir: 'ProductCataloguePage', params: { itemDetail: { data: sofa } } },
    ],
    [
      'a campaign of another company',
      { dir: 'ZimoStatic', target_url_key: 'sofa', target_company_code: 'ZBT' },
      { params: { itemDetail: { data: { ...sofa, url_key: 'sofa', company_code: 'ZBT' } } } },
    ],
    [
      'the profile, which has no key',
      { dir: 'ProfilePage' },
      { dir: 'Homepage', params: { screen: 'Profile' } },
    ],
    ['a page outside', { dir: 'StaticPage' }, { dir: 'Browser', address: link }],
    ['a page outside', { dir: 'Browser' }, { dir: 'Browser', address: link }],
  ])('a picture: %s', (_, picture, target) => {
    const fullPicture = { img_src: '', img_link: link, ...picture };
    expect(pictureTarget(fullPicture, 'carousel', page)).toMatchObject(target);
  });

  test.each<[string, Partial<CampaignText>, object]>([
    [
      'a list',
      { dir: 'ProductCataloguePage', target_url_key: 'sofa' },
      { params: { itemDetail: { data: { url_key: 'sofa' } } }, key: 'Promo-sofa' },
    ],
    [
      'a campaign',
      { dir: 'ZimoStatic', target_url_key: 'promo-sofa.html' },
      {
        dir: 'PromoPage',
        params: { itemDetail: { data: { url_key: 'promo-sofa', company_code: 'NWK' } } },
      },
    ],
    [
      'the order page, though no order led here',
      { dir: 'OrderStatusDetail' },
      { params: { orderData: { order_id: '' } } },
    ],
    [
      'the text’s own link before the button’s',
      { dir: 'Browser', textLink: 'https://a.test', button_link: link },
      { address: 'https://a.test' },
    ],
    [
      'the profile',
      { dir: '' },
      { params: { screen: 'Profile', params: { fromMarketplaceAcquisition: true } } },
    ],
  ])('a button: %s', (_, text, target) => {
    expect(buttonTarget(text, page)).toMatchObject(target);
  });

  test.each<[string, string, string]>([
    ['StaticPage', 'promo-sofa.html', 'banner-pop-up-Flash-Sale-promo-sofa'],
    ['PromoPage', 'target', 'banner-pop-up-Flash-Sale-promo-sofa'],
  ])('the button of terms: %s', (dir, url_key, itm_source) => {
    const picture = {
      img_src: '',
      dir_link_tnc: dir,
      img_link_tnc: ' promo-sofa.html ',
      target_url_key_tnc: 'target',
    };
    expect(termsTarget(picture, page.event)).toMatchObject({
      dir,
      params: { itemDetail: { data: { url_key } }, itmData: origin(itm_source, 'Flash-Sale') },
    });
  });

  test('names the campaign and the words of the link for analytics', () => {
    const itmDataOf = (img_link: string | undefined, type: string, event = page.event) =>
      pictureTarget(
        { img_src: '', dir: 'ZimoStatic', target_url_key: 'promo/sofa.html', img_link },
        type,
        { ...page, event },
      ).itmData;
    expect(itmDataOf(link, 'carousel')).toEqual(
      origin('domvela-slider-flash-sale-sofa-diskon-persen'),
    );
    expect(itmDataOf('a?q=50%+10%=b', 'static')).toEqual(
      origin('domvela-static-banner-flash-sale-50-persen-10%'),
    );
    expect(itmDataOf(undefined, 'static-2-image', 'semua-promosi')).toEqual(
      origin('domvela-mini-block-semua-promosi', 'semua-promosi-promo-sofa'),
    );
    expect(buttonTarget({ button_link: 'a?x=1&keyword=Sofa+Murah' }, page).itmData).toEqual(
      origin('domvela-button-Flash-Sale-sofa-murah', 'Flash-Sale'),
    );
  });
});
