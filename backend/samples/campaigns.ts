import type { ArticlePage, Campaign, CampaignComponent } from '@/types/content';
import { toListItem } from '../catalogue';
import { productsOf } from '../lists/categories';
import { findBlock } from './blocks';
import { bannerAt } from './pictures';
import { articles, type Promo, promos } from './promos';

const ARTICLES = 'list-artikel';

const picture = (origin: string, { key, banner, title, voucher }: Promo, height = 640) => ({
  img_src: bannerAt(origin)(banner, 1280, height),
  width: 1280,
  height,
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
  title: `Lihat Semua ${title}`,
  url_key: list,
  small_banner_mobile: bannerAt(origin)(banner, 656, 328),
  products: productsOf(list).slice(0, 6).map(toListItem),
  promo_url_key: key,
});

/** A promotion's page: its banner and words, then what belongs to it, then other promotions. */
function componentsOf(origin: string, promo: Promo): CampaignComponent[][] {
  const others = promos.slice(0, 8).filter(({ key }) => key !== promo.key);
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
        current_schedule: others.map((other) => picture(origin, other)),
      },
      {
        component: 'special',
        name: 'cmsBlock',
        type: 1,
        current_schedule: findBlock('explore-by-category-3-0', origin),
      },
    ],
  ];
}

export function campaignOf(origin: string, promo: Promo, offset = 0): Campaign {
  const pages = componentsOf(origin, promo);
  return {
    template: [
      {
        template_components: pages[offset] ?? [],
        has_more: offset < pages.length - 1,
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

export const articlePage = (origin: string, urlKey: string): ArticlePage | undefined =>
  urlKey === ARTICLES
    ? {
        template: [
          {
            template_components: articles.map((article) => ({
              component: 'image',
              current_schedule: picture(origin, article),
            })),
          },
        ],
      }
    : undefined;
