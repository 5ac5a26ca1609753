import type { Campaign, CampaignComponent, PromoTimeSlot } from '@/types/campaign';
import { toListItem } from '../catalogue';
import { productsOf } from '../lists/categories';
import { findBlock } from './blocks';
import { roomAt } from './looks';
import { bannerAt, pictureAt } from './pictures';
import { articles, type Promo, promos } from './promos';

const ARTICLES = 'list-artikel';

const picture = (origin: string, { key, banner, title, voucher }: Promo, width = 1280) => ({
  img_src: bannerAt(origin)(banner, width, width / 2),
  width,
  height: width / 2,
  action_click: 'redirect',
  dir: 'PromoPage',
  img_link: '',
  target_url_key: key,
  target_company_code: 'NWK',
  voucher: voucher ?? '',
  image_name_ver: title,
});

const section = (origin: string, { key, banner, title, list }: Promo) => ({
  name: title,
  title,
  url_key: list,
  small_banner_mobile: bannerAt(origin)(banner, 1280, 600),
  products: productsOf(list).slice(0, 6).map(toListItem),
  promo_url_key: key,
});

/** Whatever the time is, the first slot is over, the second runs and the third is to come. */
const hours = [
  { start_time: '08:00:00', end_time: '11:00:00', status: -1 },
  { start_time: '11:00:00', end_time: '17:00:00', status: 10 },
  { start_time: '17:00:00', end_time: '22:00:00', status: 0 },
];

/** The time slots of a promotion, each with vouchers and a few products. */
const slots = (list: string): PromoTimeSlot[] =>
  hours.map((slot, index) => ({
    ...slot,
    products: productsOf(list)
      .slice(index * 8, index * 8 + 8)
      .map(toListItem),
    vouchers: ['25', '50', '75'].map((thousands) => ({
      title: `Potongan Rp ${thousands}.000`,
      description: `Minimum belanja Rp ${thousands}0.000`,
      voucher_code: `JAM${slot.start_time.slice(0, 2)}HEMAT${thousands}`,
    })),
  }));

const timedComponents = (list: string): CampaignComponent[] => [
  { component: 'product', name: 'voucher', current_schedule: slots(list) },
  { component: 'product', name: 'product', current_schedule: slots(list) },
];

/** Components of the kinds that no other sample page has. */
const showcase = (origin: string, promo: Promo, otherPromos: Promo[]): CampaignComponent[] => [
  ...otherPromos.slice(0, 2).map((other) => ({
    component: 'image',
    name: 'static',
    type: 3,
    current_schedule: picture(origin, other, 640),
  })),
  { component: 'event', name: 'dailydeals', type: 1, current_schedule: { other: {} } },
  {
    component: 'special',
    name: 'peoplesChoice',
    type: 1,
    current_schedule: findBlock('explore-by-category-3-0', origin),
  },
  { component: 'video', name: 'video', type: 1, current_schedule: { vid_id: 'contoh-sofa' } },
  {
    component: 'product',
    name: 'product-and-voucher',
    product_position: 'swiper',
    use_voucher: true,
    current_schedule: slots(promo.list),
  },
  {
    component: 'product',
    name: 'custom-inspiration',
    current_schedule: {
      title: 'Inspirasi',
      inspiration_data: otherPromos.slice(3, 5).map(({ key, banner, title, list }) => ({
        image: {
          image_title: title,
          mobile: {
            image_src: roomAt(origin, banner),
            image_url_key: key,
            image_page: 'ZimoStatic',
          },
        },
        product: productsOf(list).slice(0, 6).map(toListItem),
      })),
    },
  },
  { component: 'product', name: 'inspiration', current_schedule: { title: 'Ide' } },
  {
    component: 'product',
    name: 'product-recommendation',
    current_schedule: { title: 'Rekomendasi' },
  },
];

/** The components of a promotion's page, in the portions that the app loads one after the other. */
function componentsOf(origin: string, promo: Promo): CampaignComponent[][] {
  const otherPromos = promos.slice(0, 8).filter(({ key }) => key !== promo.key);
  return [
    [
      {
        component: 'image',
        name: 'static',
        type: 1,
        current_schedule: { ...picture(origin, promo), action_click: 'none' },
      },
      {
        component: 'text',
        name: promo.voucher ? 'voucher' : 'text',
        type: 1,
        current_schedule: {
          title: promo.title,
          description: promo.text,
          useVoucher: Boolean(promo.voucher),
          codeVoucher: promo.voucher ?? '',
          use_button: false,
        },
      },
      ...(promo.key === 'flash-sale' || promo.key === 'akhir-tahun'
        ? [
            {
              component: 'event',
              name: 'flashsale',
              type: 1,
              current_schedule: {
                other: { buttonText: 'Lihat Semua Produk Flash Sale', useButton: true },
              },
            },
          ]
        : []),
      {
        component: 'product',
        name: 'promo-brand',
        type: 1,
        current_schedule: { promo_url_key: promo.key, promo_detail: [section(origin, promo)] },
      },
    ],
    [
      { component: 'divider', name: 'divider', type: 1, current_schedule: { height: '24px' } },
      {
        component: 'image',
        name: 'carousel',
        type: 1,
        image_slider_type: 'usePagination',
        current_schedule: otherPromos.map((other) => ({
          ...picture(origin, other),
          img_src: pictureAt(origin)(`/v1/slider/${other.banner}-1280x640.webp`),
        })),
      },
      {
        component: 'special',
        name: 'cmsBlock',
        type: 1,
        current_schedule: findBlock('explore-by-category-3-0', origin),
      },
    ],
    ...(promo.key === 'flash-sale' ? [timedComponents(promo.list)] : []),
    ...(promo.key === 'akhir-tahun' ? [showcase(origin, promo, otherPromos)] : []),
  ];
}

/** One portion of a promotion's page or, without an offset, the whole page. */
export function campaignOf(origin: string, promo: Promo, offset?: number): Campaign {
  const portions = componentsOf(origin, promo);
  return {
    template: [
      {
        template_components: offset === undefined ? portions.flat() : (portions[offset] ?? []),
        has_more: offset !== undefined && offset < portions.length - 1,
        background: 'FFFFFF',
        calendar_styles: { background_color: 'FFFFFF' },
        url: promo.key,
        product_category: true,
        product_category_url_key: promo.list,
        brand_id: '',
      },
    ],
  };
}

export const articlePage = (origin: string, urlKey: string): Campaign | undefined =>
  urlKey === ARTICLES
    ? {
        template: [
          {
            template_components: articles.map((article) => ({
              component: 'image',
              current_schedule: picture(origin, article, 640),
            })),
          },
        ],
      }
    : undefined;
