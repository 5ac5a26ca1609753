import { entryOf } from '@/basics/entryOf';
import type { CategoryNode } from '@/types/category';
import type { CmsBlockDetail, CmsTile, HeaderDescriptionEntry } from '@/types/content';
import { categoryTree, pathTo, products } from '../catalogue';
import { findByKeyword } from '../lists/find';
import { bannerAt, pictureAt } from './pictures';
import { type Promo, promos } from './promos';

const WEB_SHOP = 'https://www.domvela.example/';

const campaignOf = (title: string) => title.toLowerCase().replace(/[^a-z0-9]+/g, '+');

/** A tile that opens a page: `dir` and `url_key` in the app, the links in the web shop. */
const tile = (
  title: string,
  url_key: string,
  image: string,
  dir = 'ProductCataloguePage',
): CmsTile => {
  const page = `${WEB_SHOP}${dir === 'PromoPage' ? 'promopage/' : ''}${url_key}`;
  return {
    title,
    name: title,
    url_key,
    image,
    dir,
    target_link: `${page}?itm_campaign=${campaignOf(title)}`,
    target_url: `${page}?q=${campaignOf(title)}`,
    company_code: 'NWK',
  };
};

const rooms = categoryTree.flatMap(({ children }) => children);
const leaves = rooms.flatMap(({ children }) => children);
const offers = promos.slice(0, 8);

const header = (origin: string, promo: Promo, height: number): HeaderDescriptionEntry => ({
  type_header: 'customBanner',
  title: promo.title,
  description_header: `<p>${promo.text}</p>`,
  click: { clickTitle: true, clickDesc: true, clickTerm: true, clickButton: true },
  button: {
    buttonText: 'Lihat Promo',
    buttonColor: 'primary-flat',
    buttonPageDirectory: 'PromoPage',
    buttonUrlKey: promo.key,
    buttonLink: `${WEB_SHOP}promopage/${promo.key}`,
    categoryID: '',
  },
  tncContainer: {
    tncTitle: 'Syarat & Ketentuan',
    tncDescription: [
      '<ol><li>Berlaku selama persediaan ada.</li><li>Satu kali untuk setiap pelanggan.</li></ol>',
    ],
    voucher: promo.voucher ?? '',
    useTnc: true,
  },
  imageURL: bannerAt(origin)(promo.banner, 640, height),
  imageWidth: '640',
  imageHeight: String(height),
  imageAction: 'redirect',
  dir: 'PromoPage',
  urlLink: '',
  urlKey: promo.key,
});

interface Block {
  title: string;
  layout: number;
  tiles: (origin: string) => CmsTile[];
  header?: Promo[];
}

const brandTiles = (origin: string): CmsTile[] =>
  [...new Set(products.flatMap(({ brand }) => brand?.name ?? []))].map((name) => {
    const key = name.toLowerCase();
    return tile(name, `brand/${key}.html`, pictureAt(origin)(`/v1/brand/${key}.png`));
  });
const categoryTiles = (nodes: CategoryNode[]) => (origin: string) =>
  nodes.map(({ name, url_key, image = '' }) => tile(name, url_key, pictureAt(origin)(image)));
const promoTiles = (shownPromos: Promo[]) => (origin: string) =>
  shownPromos.map(({ key, banner, title }) =>
    tile(title, key, bannerAt(origin)(banner, 480, 280), 'PromoPage'),
  );

const blocks: Record<string, Block> = {
  'explore-by-category-3-0': {
    title: 'Belanja Berdasarkan Kategori',
    layout: 0,
    tiles: categoryTiles(categoryTree),
  },
  'explore-by-category': { title: 'Jelajahi Kategori', layout: 0, tiles: categoryTiles(rooms) },
  'explore-by-trending': {
    title: 'Sedang Tren',
    layout: 2,
    tiles: categoryTiles(leaves.filter((_, index) => index % 2 === 0)),
  },
  'favorite-category': {
    title: 'Kategori Favorit',
    layout: 0,
    tiles: categoryTiles(leaves.slice(0, 8)),
  },
  'bed-dan-bath/aksesoris-tempat-tidur/matras': {
    title: 'Matras',
    layout: 1,
    tiles: categoryTiles(leaves.filter(({ name }) => name === 'Ranjang')),
  },
  'koleksi-brand': { title: 'Koleksi Brand', layout: 0, tiles: brandTiles },
  'current-offer-domvela': {
    title: 'Penawaran Saat Ini',
    layout: 0,
    tiles: promoTiles(offers.slice(1, 7)),
    header: offers.slice(0, 1),
  },
  promos_now: { title: 'Penawaran Saat Ini', layout: 0, tiles: promoTiles(offers.slice(0, 5)) },
  'promo-bank': { title: 'Promo Bank', layout: 0, tiles: promoTiles(offers.slice(0, 2)) },
};

/** The list of mattresses, which the app shows with a guide to choosing one. */
const MATTRESSES = 'bed-dan-bath/aksesoris-tempat-tidur/matras.html';

/** The block of a category shows its subcategories, or its siblings when it has none. */
function categoryBlock(identifier: string): Block | undefined {
  const path = pathTo(`${identifier}.html`);
  const category = path.at(-1);
  if (!category) return undefined;
  const otherCategories = path.at(-2)?.children.filter((each) => each !== category) ?? [];
  const guide = { ...category, name: 'Panduan Matras', url_key: MATTRESSES };
  return {
    title: category.name,
    layout: 0,
    tiles: categoryTiles([
      ...(category.name === 'Kasur' ? [guide] : []),
      ...(category.children.length ? category.children : otherCategories),
    ]),
    header: promos.filter(({ list }) => path.some(({ url_key }) => url_key === list)).slice(0, 1),
  };
}

/** The block of a keyword links to the categories of the products found, if there are several. */
function keywordBlock(keyword: string): Block | undefined {
  const keys = new Set(findByKeyword(keyword).map(({ breadcrumb }) => breadcrumb?.at(-1)?.url_key));
  const categories = leaves.filter(({ url_key }) => keys.has(url_key));
  return categories.length > 1
    ? { title: keyword, layout: 0, tiles: categoryTiles(categories.slice(0, 4)) }
    : undefined;
}

export function findBlock(identifier: string, origin: string): CmsBlockDetail | undefined {
  const isAboveList = !entryOf(blocks, identifier);
  const block =
    entryOf(blocks, identifier) ??
    (identifier.startsWith('jual/')
      ? keywordBlock(identifier.slice('jual/'.length))
      : categoryBlock(identifier));
  return (
    block && {
      identifier,
      status: 10,
      page_layout: block.layout,
      layout_title: block.title,
      content: block.tiles(origin),
      header_description: (block.header ?? []).map((promo) => ({
        ...header(origin, promo, isAboveList ? 160 : 236),
        // Above a product list the banner shows no text, only its picture.
        ...(isAboveList && { click: { clickTerm: Boolean(promo.voucher) } }),
      })),
    }
  );
}
