import type { Product, ProductVariant } from '@/types/product';
import { pathToLeaf } from './categories';
import { colours } from './colours';
import { descriptionOf, type Series, series, specificationOf } from './descriptions';
import { type Kind, kinds } from './kinds';
import { attributesOf, multivariantsOf, type Option } from './variants';

const seriesNames = Object.keys(series) as Series[];
const brands = ['Kayura', 'Selaras', 'Ruanga', 'Lintang', 'Nayaka'];

/** How many colours a product has, by the index of its series. */
const colourCounts = [3, 1, 4, 2, 1, 5];

/** The label of a product, by the index of its series. */
const labels = ['', '', 'New Arrivals', '', 'Buy 1 Get 1', ''];

const slug = (text: string) =>
  text
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

const roundPrice = (amount: number) => Math.round(amount / 10_000) * 10_000 - 1000;

function optionsOf(kind: Kind, seriesIndex: number): Option[] {
  const sizes = kind.sizes && seriesIndex % 3 !== 2 ? kind.sizes : [undefined];
  const maxColours = sizes.length > 2 ? 2 : kind.colours.length;
  const count = Math.min(colourCounts[seriesIndex] ?? 1, maxColours);
  const colourNames = kind.colours.map(
    (_, index, all) => all[(index + seriesIndex) % all.length] ?? 'white',
  );
  const shownColours = colourNames.slice(0, count).map((name) => colours[name]);
  return shownColours.flatMap((colour, index) =>
    // The last of several colours lacks the largest size, as happens in a real range.
    sizes
      .slice(
        0,
        index === shownColours.length - 1 && shownColours.length > 1 && sizes.length > 1
          ? -1
          : undefined,
      )
      .map((size) => ({ colour, size })),
  );
}

function variantOf(
  kind: Kind,
  seriesIndex: number,
  option: Option,
  index: number,
  sku: string,
): ProductVariant {
  const [from, to] = kind.price;
  const sizeStep = kind.sizes && option.size ? kind.sizes.indexOf(option.size) : 0;
  const price = roundPrice(
    (from + ((to - from) * seriesIndex) / seriesNames.length) * (1 + sizeStep * 0.18),
  );
  const discount = [0.25, 0, 0.4, 0.1, 0, 0.55][seriesIndex] ?? 0;
  const hex = option.colour.value.slice(1).toLowerCase();
  const videos =
    seriesIndex === 0 ? [{ video_url: `https://youtu.be/contoh-${kind.picture}`, status: 10 }] : [];
  return {
    sku,
    prices: [{ price, special_price: discount ? roundPrice(price * (1 - discount)) : 0 }],
    label: labels[seriesIndex],
    label_link: labels[seriesIndex] ? `/domvela/promo-${slug(labels[seriesIndex])}.html` : '',
    images: [1, 2, 3].map((view) => ({
      image_url: `/v1/produk/${kind.picture}/${hex}-${'abc'[seriesIndex % 3]}${view}.webp`,
    })),
    video: videos,
    videos,
    attributes: attributesOf(option),
    attribute_sap: { name_sap: kind.noun.toUpperCase() },
    status_preorder: seriesIndex === 3 && kind.weight > 30 ? 10 : 0,
    is_limited_stock: seriesIndex === 5 && index === 0,
    is_in_stock:
      (seriesIndex === 4 && kind.weight < 2) || (seriesIndex === 5 && index === 3) ? 0 : 1,
    is_product_scanned: 0,
    express_courier: kind.weight < 10 ? [{ carrier_id: 8 }, { carrier_id: 23 }] : [],
    can_gosend:
      kind.weight < 10
        ? [{ delivery_method: 'same_day' }, { delivery_method: 'instant_delivery' }]
        : [],
  };
}

function productOf(
  kind: Kind,
  kindIndex: number,
  seriesName: Series,
  seriesIndex: number,
): Product {
  const brand = brands[(kindIndex + seriesIndex) % brands.length];
  const name = `${brand} ${seriesName} ${kind.noun}`;
  const options = optionsOf(kind, seriesIndex);
  const number = 10_000_000 + (kindIndex * seriesNames.length + seriesIndex) * 100;
  const variants = options.map((option, index) =>
    variantOf(kind, seriesIndex, option, index, String(number + index + 1)),
  );
  const [length, width, height] = kind.measures;
  // The first series is the oldest, so its products have four times as many reviews.
  const total = ((kindIndex * 37 + seriesIndex * 101) % 640) * (seriesIndex ? 1 : 4);
  const path = pathToLeaf(kind.category);
  // One product of every tenth kind is sold only in stores.
  const isStoreOnly = seriesIndex === seriesNames.length - 1 && kindIndex % 10 === 3;
  return {
    name,
    url_key: `${slug(name)}.html`,
    brand: { name: brand, url_key: `brand/${brand?.toLowerCase()}.html` },
    is_in_stock: variants.some(({ is_in_stock }) => is_in_stock) ? 1 : 0,
    is_extended: isStoreOnly ? 0 : 10,
    status_retail: 10,
    variants,
    multivariants: multivariantsOf(options),
    review: total ? { UVR: { rating: (36 + ((kindIndex + seriesIndex) % 14)) / 10, total } } : {},
    events: seriesIndex === 2 ? [{ company_code: 'UVR', url_key: 'flash-sale' }] : [],
    breadcrumb: path.map(({ name: step, url_key, category_id }) => ({
      name: step,
      url_key,
      category_id,
    })),
    is_lowest_price: seriesIndex === 5,
    total_in_cart: seriesIndex % 2 ? 0 : (kindIndex * 7 + seriesIndex * 5) % 48,
    supplier: {
      dikirim_oleh: kind.company === 'ZBT' ? 'Orv' : 'Domvela',
      supplier_alias: kind.company ?? 'NWK',
    },
    packaging_length: length + 6,
    packaging_width: width + 6,
    packaging_height: height + 6,
    packaging_uom: 'CM',
    weight: kind.weight,
    product_length: length,
    product_width: width,
    product_height: height,
    warranty: {
      warranty_unit: kind.weight > 5 ? '1 Tahun' : 'No period',
      warranty_part: kind.weight > 20 ? '2 Tahun' : 'No period',
      warranty_services: kind.weight > 20 ? '1 Tahun' : '',
    },
    specification: specificationOf(kind),
    attributes: [
      {
        attribute_id: 396,
        attribute_value: kind.weight > 20 ? '1|||Termasuk pemasangan|||Jabodetabek' : '',
      },
      {
        attribute_id: 398,
        attribute_label: 'Material',
        attribute_type: 'short_text',
        attribute_value: kind.material,
      },
      {
        attribute_id: 399,
        attribute_label: 'Perlu dirakit',
        attribute_type: 'boolean',
        attribute_value: String(kind.weight > 12),
      },
    ],
    additional_attributes: [`Dirancang untuk rumah Indonesia`],
    description: `${seriesIndex === 0 ? `<iframe src="https://www.youtube.com/embed/contoh-${kind.picture}?start=3"></iframe>` : ''}${descriptionOf(kind, name, seriesName)}`,
    description_mobile: '',
  };
}

/** Everything that the shop sells. */
export const products: Product[] = kinds.flatMap((kind, kindIndex) =>
  seriesNames.map((seriesName, seriesIndex) => productOf(kind, kindIndex, seriesName, seriesIndex)),
);

const bySku = new Map(
  products.flatMap((product) =>
    product.variants.map((variant) => [variant.sku, { product, variant }]),
  ),
);
const byKey = new Map(products.map((product) => [product.url_key, product]));

export const findVariant = (sku: string) => bySku.get(sku);

/** A product by its url key, with or without ".html", or by the article number of a variant. */
export const findProduct = (key: string): Product | undefined =>
  byKey.get(key) ?? byKey.get(`${key}.html`) ?? bySku.get(key)?.product;

/** The products below a category. */
export const productsIn = (urlKey: string): Product[] =>
  products.filter(({ breadcrumb }) => breadcrumb?.some((step) => step.url_key === urlKey));
