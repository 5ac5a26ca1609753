import type { Answers } from '../answer';
import { categoryTree, products, toListItem } from '../catalogue';
import { productsOf } from '../lists/categories';
import { dailyDeals, flashSale } from '../samples/events';
import { roomAt, shopTheLook } from '../samples/looks';
import { specialOffers, styles } from '../samples/offers';
import { bannerAt, pictureAt } from '../samples/pictures';
import { promos } from '../samples/promos';

/** Each room of the menu with the picture that suits it. */
const rooms = [
  ['furniture/ruang-tamu.html', 'ruang-tamu'],
  ['furniture/kamar-tidur.html', 'kamar-tidur'],
  ['furniture/ruang-makan.html', 'ruang-makan'],
  ['furniture/ruang-kerja.html', 'ruang-kerja'],
  ['dapur.html', 'dapur'],
  ['penyimpanan.html', 'penyimpanan'],
] as const;

const nodes = categoryTree.flatMap((root) => [root, ...root.children]);
const nodeOf = (urlKey: string) => nodes.find(({ url_key }) => url_key === urlKey);

const officialStores = [
  ['Domvela Sleep', 'furniture/kamar-tidur.html', 'kamar-tidur'],
  ['Domvela Electronics', 'elektronik.html', 'penyimpanan'],
  ['Klom', 'furniture/ruang-tamu.html', 'ruang-tamu'],
  ['Corven', 'dapur.html', 'dapur'],
  ['Brix', 'hobi.html', 'ruang-kerja'],
] as const;

const themes = [
  { id: 1, title: 'Ruangan', keys: [...rooms.slice(1, 4), rooms[0]] },
  { id: 2, title: 'Dapur & Rapi', keys: rooms.slice(4) },
  { id: 3, title: 'Kerja & Santai', keys: [rooms[3], rooms[0]] },
];

export const homeAnswers = {
  getHome: ({ origin }) => {
    const slideOf = (name: string) => pictureAt(origin)(`/v1/beranda/${name}-1280x960.webp`);
    const slides = promos.slice(0, 7).map((promo) => ({
      _id: `promo-${promo.key}`,
      img_src: slideOf(promo.banner),
      img_alt: promo.title,
      url_key: promo.key,
      url_link: `https://www.domvela.example/promopage/${promo.key}`,
      dir: 'PromoPage',
    }));
    const sofas = {
      _id: 'ruang-tamu',
      img_src: slideOf('ruang-tamu'),
      img_alt: 'Sofa pilihan hemat 40%',
      url_key: 'furniture/sofa.html',
      url_link: 'https://www.domvela.example/furniture/sofa.html',
      dir: 'ProductCataloguePage',
      category_id: '111',
      promo_type: 'category',
    };
    const names = [...new Set(products.flatMap(({ brand }) => brand?.name ?? []))];
    return {
      banner: [sofas, ...slides],
      brand: names.map((name) => ({
        name,
        url_key: `brand/${name.toLowerCase()}.html`,
        image: pictureAt(origin)(`/v1/payment/${name.toLowerCase()}.png`),
      })),
    };
  },

  getFlashSale: ({ now }) => ({ event: flashSale(now) }),
  getDailyDeals: ({ now }) => ({ event: dailyDeals(now) }),

  getInspirations: ({ origin }) =>
    rooms.map(([url_key, banner]) => {
      const list = productsOf(url_key);
      return {
        status: '10',
        name: nodeOf(url_key)?.name ?? '',
        url_key,
        small_banner_mobile: roomAt(origin, banner),
        total: list.length,
        products: list.slice(0, 10).map(toListItem),
      };
    }),
  getIdeas: ({ values: [menuId], origin }) => {
    const theme = themes.find(({ id }) => id === Number(menuId)) ?? themes[0];
    const link = (url_key: string, title: string) => ({
      _id: url_key,
      title,
      url_key,
      dir: 'ProductCataloguePage',
      url_link: `https://www.domvela.example/${url_key}?itm_campaign=${title.toLowerCase().replace(/\W+/g, '+')}`,
      target_link: `https://www.domvela.example/${url_key}?itm_term=${title.toLowerCase().replace(/\W+/g, '+')}`,
      img_alt: title,
    });
    return {
      menu: themes.map(({ id, title }) => ({ id, title })),
      categories: (theme?.keys ?? []).flatMap((room) => {
        const node = room && nodeOf(room[0]);
        if (!node) return [];
        return {
          ...link(node.url_key, node.name),
          thumbnail: roomAt(origin, room[1]),
          description: `Ide untuk ${node.name.toLowerCase()} yang nyaman, rapi, dan hangat untuk seluruh keluarga.`,
          contents: node.children.slice(0, 3).map((child) => ({
            ...link(child.url_key, child.name),
            image: pictureAt(origin)(child.image ?? ''),
          })),
        };
      }),
    };
  },
  getOfficialStores: ({ origin }) =>
    officialStores.map(([title, url_key, banner]) => ({
      title,
      url_key,
      dir: 'ProductCataloguePage',
      small_banner_mobile: bannerAt(origin)(banner, 1280, 600),
      products: productsOf(url_key).slice(0, 8).map(toListItem),
    })),
  getPromotions: ({ values: [type], origin }) =>
    type === 'shop_by_style' ? styles(origin) : specialOffers(origin),
  getShopTheLook: ({ origin }) => shopTheLook(origin),

  getPromoBanner: ({ origin }) => [
    {
      img_src: bannerAt(origin)('flash-sale', 1280, 90),
      url_key: 'flash-sale',
      dir: 'PromoPage',
      category_id: '',
      promo_type: 'promo_page',
    },
  ],
  getCustom: ({ values: [identifier] }) => ({
    identifier,
    value_list: JSON.stringify(
      promos.slice(0, 3).map(({ title, key }) => ({
        name: title,
        url_key: key,
        dir: 'PromoPage',
        category_id: '',
        promo_type: 'promo_page',
      })),
    ),
  }),
} satisfies Answers;
