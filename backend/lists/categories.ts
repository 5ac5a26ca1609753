import type { CategoryDetail } from '@/types/catalogue';
import type { Product, ProductListItem } from '@/types/product';
import { menu, pathTo, products, productsIn, sourceOfMenu, toListItem } from '../catalogue';
import { discountOf } from './order';

interface Rule {
  name: string;
  holds: (product: Product) => boolean;
}

const isMattress = ({ breadcrumb }: Product) => breadcrumb?.at(-1)?.name === 'Kasur';

const inSeries =
  (series: string) =>
  ({ name }: Product) =>
    name.includes(` ${series} `);

/** Lists whose products are chosen by a rule, by url key. */
const rules: Record<string, Rule> = {
  'bed-dan-bath/aksesoris-tempat-tidur/matras.html': { name: 'Matras', holds: isMattress },
  'best-deal.html': { name: 'Penawaran Terbaik', holds: (product) => discountOf(product) >= 25 },
  'clearance-sale.html': { name: 'Cuci Gudang', holds: (product) => discountOf(product) >= 40 },
  'flash-sale.html': {
    name: 'Flash Sale',
    holds: ({ events }) => Boolean(events?.some(({ url_key }) => url_key === 'flash-sale')),
  },
  'gaya/alami.html': { name: 'Gaya Alami', holds: inSeries('Cendana') },
  'gaya/ceria.html': { name: 'Gaya Ceria', holds: inSeries('Fajar') },
  'gaya/tenang.html': { name: 'Gaya Tenang', holds: inSeries('Alva') },
  'gaya/ringkas.html': { name: 'Gaya Ringkas', holds: inSeries('Dara') },
  'gratis-ongkir.html': { name: 'Gratis Ongkir', holds: ({ weight = 0 }) => weight < 10 },
};

for (const { variants, brand } of products) {
  const { label, label_link } = variants[0] ?? {};
  if (label && label_link)
    rules[label_link.replace('/domvela/', '')] ??= {
      name: label,
      holds: (each) => each.variants[0]?.label === label,
    };
  if (brand?.name)
    rules[`brand/${brand.name.toLowerCase()}.html`] ??= {
      name: brand.name,
      holds: (each) => each.brand?.name === brand.name,
    };
}

/** The guide to mattresses has a list for each size, material and so on. */
function ruleOf(urlKey: string): Rule | undefined {
  const kind = /^produk\/matras\/.*?([^/]+)\.html$/.exec(urlKey)?.[1];
  return kind ? { name: `Matras ${kind.replaceAll('-', ' ')}`, holds: isMattress } : rules[urlKey];
}

/** The app sends keys with or without ".html", and with or without a company's name in front. */
const plainKey = (urlKey: string) =>
  urlKey.replace(/^\/+|\.html$/g, '').replace(/^(?:orv|domvela)\//, '');
const normalizeKey = (urlKey: string) => `${sourceOfMenu(plainKey(urlKey))}.html`;

export function findCategory(urlKey: string): Required<CategoryDetail> | null {
  const url_key = normalizeKey(urlKey);
  const steps = pathTo(url_key);
  const category = steps.at(-1);
  const rule = ruleOf(url_key);
  const entry = menu.find((each) => each.url_key === `${plainKey(urlKey)}.html`);
  const name = entry?.name ?? category?.name ?? rule?.name;
  if (!name) return null;
  return {
    url_key,
    category_id: String(category?.category_id ?? 9000 + Object.keys(rules).indexOf(url_key)),
    name,
    title: name,
    level: steps.length || 1,
    url_path: url_key.replace('.html', ''),
    is_rule_based: rule ? '1' : '0',
  };
}

export const productsOf = (urlKey: string): Product[] => {
  const url_key = normalizeKey(urlKey);
  const rule = ruleOf(url_key);
  return rule ? products.filter(rule.holds) : productsIn(url_key);
};

/** Picks products from all over the list, because neighbours in the catalogue are alike. */
export function someOf(urlKey: string, count: number): ProductListItem[] {
  const stockedProducts = productsOf(urlKey).filter(({ is_in_stock }) => is_in_stock);
  const step = Math.max(1, Math.floor(stockedProducts.length / count));
  return stockedProducts
    .filter((_, index) => index % step === 0)
    .slice(0, count)
    .map(toListItem);
}
