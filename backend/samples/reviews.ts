import { reviewTags, type StoredReview } from '../areas/reviews';
import type { StoredItem, StoredOrder } from '../areas/storedOrder';
import { daysAfter, timeText } from '../time';
import { customer } from './customer';
import { productAt, products } from './goods';

const NAMES = 'Rina,Budi,Sari,Agus,Dewi,Hendra,Maya,Fajar,Putri,Yoga,Intan,Rizky'.split(',');

/** By stars, from one to five. */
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

const STARS = [5, 5, 4, 5, 3, 5, 4, 5, 5, 2, 4, 5, 1];
/** How many reviews the products have, one after the other. */
const COUNTS = [26, 12, 4, 0, 9, 15, 1, 7, 3, 0, 11, 5];

function reviewOf(id: number, product: number, at: number, now: Date): StoredReview {
  const { url_key, picture } = productAt(product);
  const rating = STARS[(product * 5 + at) % STARS.length] ?? 5;
  const texts = TEXTS[rating - 1] ?? [];
  const tags = reviewTags(rating < 3 ? 1 : 2);
  const posted = daysAfter(now, -(1 + at * 6 + (product % 5)));
  return {
    review_product_id: id,
    url_key,
    customer_id: null,
    sales_order_item_id: null,
    customer_name: NAMES[(product + at * 7) % NAMES.length] ?? '',
    rating,
    posted_at: timeText(posted),
    review_tags: tags.slice(at % 3, (at % 3) + 2),
    review_images: at % 4 === 0 ? [{ image_url: picture }] : [],
    description: texts[(product + at) % texts.length] ?? '',
    review_comment:
      rating < 3
        ? {
            admin_user: { firstname: 'Tim Domvela' },
            created_at: timeText(daysAfter(posted, 0.5)),
            comment: 'Mohon maaf atas ketidaknyamanannya. Tim kami akan segera menghubungi Anda.',
          }
        : null,
    likes: (product + at * 3) % 8,
    liked_by: [],
    is_changed: false,
  };
}

/** What the sample customer wrote about an order. */
const ownReview = (item: StoredItem, id: number, now: Date): StoredReview => ({
  review_product_id: id,
  url_key: item.url_key,
  customer_id: customer.customer_id,
  sales_order_item_id: item.sales_order_item_id,
  customer_name: customer.first_name,
  rating: 4,
  posted_at: timeText(daysAfter(now, -20)),
  review_tags: reviewTags(2).slice(0, 2),
  review_images: [{ image_url: item.primary_image_url }],
  description: 'Barangnya bagus dan sesuai dengan yang ada di toko.',
  review_comment: null,
  likes: 2,
  liked_by: [],
  is_changed: false,
});

export function sampleReviews(now: Date, reviewed?: StoredOrder): Record<string, StoredReview> {
  const reviews = products.flatMap((_, product) =>
    Array.from({ length: COUNTS[product % COUNTS.length] ?? 0 }, (_each, at) =>
      reviewOf(product * 100 + at + 1, product, at, now),
    ),
  );
  const own = (reviewed?.shipment ?? [])
    .flatMap(({ details }) => details)
    .map((item, at) => ownReview(item, 90_001 + at, now));
  return Object.fromEntries(
    [...reviews, ...own].map((review) => [review.review_product_id, review]),
  );
}
