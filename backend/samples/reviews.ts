import type { ReviewTag } from '@/types/review';
import { products } from '../catalogue';
import type { StoredItem, StoredOrder, StoredReview } from '../stored';
import { daysAfter, timeText } from '../time';
import { rina } from './rina';

const NAMES = 'Rina,Budi,Sari,Agus,Dewi,Hendra,Maya,Fajar,Putri,Yoga,Intan,Rizky'.split(',');

/** The texts for one star, for two, and so on. */
const TEXTS = [
  ['Barang datang dalam keadaan retak, kecewa sekali.'],
  ['Warnanya jauh berbeda dari foto, bahannya juga tipis.'],
  ['Lumayan untuk harganya, tetapi baut kurang satu.', 'Biasa saja, perakitannya cukup lama.'],
  [
    'Bagus dan kokoh, hanya pengirimannya agak lama.',
    'Sesuai deskripsi, cocok untuk ruang tamu kecil.',
    'Bahannya nyaman, warnanya sedikit lebih gelap dari foto.',
  ],
  [
    'Suka sekali! Kualitasnya bagus dan mudah dirakit.',
    'Persis seperti di foto, kemasannya juga rapi. Terima kasih Domvela!',
    'Sudah pembelian kedua, tidak pernah mengecewakan.',
    'Kokoh, rapi, dan ukurannya pas. Kurirnya ramah dan membantu membawa sampai ke dalam rumah. Akan beli lagi untuk kamar anak.',
  ],
];

const TAGS: Record<string, string[]> = {
  1: ['Kualitas kurang baik', 'Warna berbeda', 'Ukuran tidak sesuai', 'Kemasan rusak'],
  2: ['Kualitas bagus', 'Sesuai foto', 'Mudah dirakit', 'Pengiriman cepat', 'Harga terjangkau'],
};

export const reviewTags = (type: 1 | 2): ReviewTag[] =>
  (TAGS[type] ?? []).map((tag_description, index) => ({
    review_tag_id: type * 100 + index,
    tag_description,
  }));

/** Reviews are made in blocks of this size. Some blocks have one bad review among good ones. */
const BLOCK = 4;

/** Star ratings with this sum. If mixed, the first ones are high and the last ones low. */
function starsOf(sum: number, count: number, isMixed: boolean): number[] {
  let starsLeft = sum;
  return Array.from({ length: count }, (_, index) => {
    const others = count - index - 1;
    const stars = isMixed ? Math.min(5, starsLeft - others) : Math.round(starsLeft / (others + 1));
    starsLeft -= stars;
    return stars;
  });
}

/** The star ratings of a product's reviews. Their average is the rating in the catalogue. */
function allStarsOf({ rating = 0, total = 0 }): number[] {
  const sumOf = (count: number) => Math.round(rating * count);
  const blocks = Array.from({ length: Math.ceil(total / BLOCK) }, (_, block) => {
    const start = block * BLOCK;
    const end = Math.min(start + BLOCK, total);
    return starsOf(sumOf(end) - sumOf(start), end - start, block % 3 === 1);
  });
  return blocks.flat();
}

/** More than any product has reviews. The ids of each begin after a multiple of this number. */
const IDS_PER_PRODUCT = 3000;

function reviewOf(productIndex: number, index: number, rating: number, now: Date): StoredReview {
  const product = products[productIndex];
  const texts = TEXTS[rating - 1] ?? [];
  const tags = reviewTags(rating < 3 ? 1 : 2);
  const postedAt = daysAfter(now, -(1 + index * 1.7 + (productIndex % 5)));
  return {
    review_product_id: productIndex * IDS_PER_PRODUCT + index + 1,
    url_key: product?.url_key ?? '',
    customer_id: null,
    sales_order_item_id: null,
    customer_name: NAMES[(productIndex + index * 7) % NAMES.length] ?? '',
    rating,
    posted_at: timeText(postedAt),
    review_tags: tags.slice(index % 3, (index % 3) + 2),
    review_images: (product?.variants[0]?.images ?? []).flatMap(({ image_url }, view) =>
      image_url && view && index % 4 === 0 ? { image_url } : [],
    ),
    description: texts[(productIndex + index) % texts.length] ?? '',
    review_comment:
      rating < 3
        ? {
            admin_user: { firstname: 'Tim Domvela' },
            created_at: timeText(daysAfter(postedAt, 0.5)),
            comment: 'Mohon maaf atas ketidaknyamanannya. Tim kami akan segera menghubungi Anda.',
          }
        : null,
    likes: (productIndex + index * 3) % 8,
    is_changed: false,
  };
}

/** Other shoppers' reviews of a product: as many as the catalogue says. */
export function reviewsOfOthers(urlKey: string, now: Date): StoredReview[] {
  const productIndex = products.findIndex(({ url_key }) => url_key === urlKey);
  return allStarsOf(products[productIndex]?.review?.UVR ?? {}).map((rating, index) =>
    reviewOf(productIndex, index, rating, now),
  );
}

/** The sample customer's review of an item that she ordered. */
const ownReview = (item: StoredItem, id: number, now: Date): StoredReview => ({
  review_product_id: id,
  url_key: item.url_key,
  customer_id: rina.customer_id,
  sales_order_item_id: item.sales_order_item_id,
  customer_name: rina.first_name,
  rating: 4,
  posted_at: timeText(daysAfter(now, -20)),
  review_tags: reviewTags(2).slice(0, 2),
  review_images: [{ image_url: item.primary_image_url }],
  description: 'Barangnya bagus dan sesuai dengan yang ada di toko.',
  review_comment: null,
  likes: 2,
  is_changed: false,
});

/** The reviews of an order, by their number. */
export const sampleReviews = (now: Date, order?: StoredOrder): Record<string, StoredReview> =>
  Object.fromEntries(
    (order?.shipment ?? [])
      .flatMap(({ details }) => details)
      .map((item, index) => [900_001 + index, ownReview(item, 900_001 + index, now)]),
  );
