import type { Id } from '@/types/readers';
import type {
  ProductRatingSummary,
  ProductReview,
  ReviewableProduct,
  ReviewFilter,
  ReviewGroup,
  ReviewListPage,
} from '@/types/review';
import { type Answers, type Call, Refusal } from '../answer';
import { photoAddress } from '../photos';
import { reviewsOfOthers, reviewTags } from '../samples/reviews';
import type { SampleState } from '../state';
import type { StoredItem, StoredOrder, StoredReview, StoredShipment } from '../stored';
import { timeText } from '../time';
import { nameOf } from './customers';
import { isBought, isDelivered } from './storedOrder';

const PAGE_SIZE = 10;

const newestFirst = (one: { posted_at: string }, other: { posted_at: string }) =>
  other.posted_at.localeCompare(one.posted_at);

const matches = (review: StoredReview, filter: ReviewFilter) =>
  filter === 'have_images'
    ? review.review_images.length > 0
    : !filter || review.rating === Number(filter);

/** The number of reviews for each filter, and the average rating. */
function ratingOf(reviews: StoredReview[]): ProductRatingSummary['product_rating'] {
  const count = (filter: ReviewFilter) => reviews.filter((each) => matches(each, filter)).length;
  const stars = reviews.reduce((sum, { rating }) => sum + rating, 0);
  return {
    average_rating: reviews.length ? Math.round((stars / reviews.length) * 10) / 10 : 0,
    total: reviews.length,
    rating: {
      rate_5: count('5'),
      rate_4: count('4'),
      rate_3: count('3'),
      rate_2: count('2'),
      rate_1: count('1'),
      rate_have_images: count('have_images'),
    },
  };
}

function publicReviewOf(
  { likes, customer_id: _author, ...review }: StoredReview,
  { state, customerId }: Pick<Call, 'state' | 'customerId'>,
): ProductReview {
  const likedBy = state.likes[review.review_product_id] ?? [];
  return {
    ...review,
    like_count: likes + likedBy.length,
    is_customer_liked: customerId !== null && likedBy.includes(Number(customerId)),
  };
}

interface Purchase {
  order: StoredOrder;
  shipment: StoredShipment;
  item: StoredItem;
  review?: StoredReview;
}

const reviewOf = (state: SampleState, item: StoredItem) =>
  Object.values(state.reviews).find(
    ({ sales_order_item_id }) => sales_order_item_id === item.sales_order_item_id,
  );

const itemsToReview = ({ shipment }: StoredOrder) =>
  shipment.filter(isDelivered).flatMap(({ details }) => details.filter(isBought));

/** 0: nothing to review, 1: products wait for a review, 2: all have one. */
export function reviewStatusOf(state: SampleState, order: StoredOrder): number {
  const items = order.customer_id === null ? [] : itemsToReview(order);
  if (!items.length) return 0;
  return items.every((item) => reviewOf(state, item)) ? 2 : 1;
}

const purchasesOf = (state: SampleState, customerId: Id | null): Purchase[] =>
  Object.values(state.orders)
    .filter(({ customer_id }) => customer_id !== null && customer_id === customerId)
    .sort((one, other) => other.created_at.localeCompare(one.created_at))
    .flatMap((order) => {
      const items = itemsToReview(order);
      return order.shipment.flatMap((shipment) =>
        shipment.details
          .filter((item) => items.includes(item))
          .map((item) => ({ order, shipment, item, review: reviewOf(state, item) })),
      );
    });

const productOf = ({ shipment, item, review }: Purchase): ReviewableProduct => ({
  invoice_no: shipment.invoice_no,
  sku: item.sku,
  product_name: item.name,
  url_key: item.url_key,
  image_url: item.primary_image_url,
  rating: review?.rating ?? 0,
  description: review?.description ?? '',
  posted_at: review?.posted_at ?? null,
  review_tags: review?.review_tags ?? [],
  review_images: review?.review_images ?? [],
  is_editable: review?.is_changed ? 0 : 1,
});

/** One group for each shipment. */
function groupsOf(state: SampleState, purchases: Purchase[]): ReviewGroup[] {
  const shipments = new Set(purchases.map(({ shipment }) => shipment));
  return [...shipments].map((shipment) => ({
    store_name: shipment.shipping_from_store || 'Gudang Domvela',
    review_service: {
      invoice_no: shipment.invoice_no,
      rating: state.serviceRatings[shipment.invoice_no] ?? 0,
    },
    review_products: purchases.filter((each) => each.shipment === shipment).map(productOf),
  }));
}

const pageOf = (
  groups: ReviewGroup[],
  isReviewed: number | string,
  limit: number | string,
  offset: number | string,
): ReviewListPage => ({
  for: Number(isReviewed) ? 'history' : 'product',
  total: groups.length,
  reviews: groups.slice(Number(offset), Number(offset) + Number(limit)),
});

function findPurchase(
  { state, customerId }: Pick<Call, 'state' | 'customerId'>,
  no: string,
  sku: string,
) {
  const purchase = purchasesOf(state, customerId).find(
    ({ shipment, item }) => shipment.invoice_no === no && item.sku === sku,
  );
  if (!purchase) throw new Refusal('Produk ini belum dapat diulas');
  return purchase;
}

export const reviewAnswers = {
  getProductReviews: ({ values: [urlKey, offset, filter = ''], now, ...call }) => {
    const customerReviews = Object.values(call.state.reviews).filter(
      ({ url_key }) => url_key === urlKey,
    );
    const allReviews = [...customerReviews, ...reviewsOfOthers(urlKey, now)];
    const matchingReviews = allReviews
      .filter((review) => matches(review, filter))
      .sort(newestFirst);
    const start = Number(offset ?? 0);
    return {
      urlKey,
      reviews: matchingReviews
        .slice(start, start + PAGE_SIZE)
        .map((review) => publicReviewOf(review, call)),
      total: matchingReviews.length,
      product_rating: ratingOf(allReviews),
    };
  },

  likeReview: ({ values: [like], state, customerId }) => {
    const otherLikes = (state.likes[like.review_product_id] ?? []).filter(
      (id) => id !== customerId,
    );
    state.likes[like.review_product_id] =
      like.action === 'like' ? [...otherLikes, Number(customerId)] : otherLikes;
    return null;
  },

  getReviewCount: ({ state, customerId }) => ({
    review_product_not_reviewed: purchasesOf(state, customerId).filter(({ review }) => !review)
      .length,
  }),

  getPurchasesToReview: ({ values: [isReviewed, limit, offset], state, customerId }) => {
    const purchases = purchasesOf(state, customerId).filter(
      ({ review }) => Boolean(review) === Boolean(Number(isReviewed)),
    );
    return pageOf(groupsOf(state, purchases), isReviewed, limit, offset);
  },

  getServicesToReview: ({ values: [isReviewed, limit, offset], state, customerId }) => {
    const groups = groupsOf(state, purchasesOf(state, customerId)).filter(
      ({ review_service }) => Boolean(review_service?.rating) === Boolean(Number(isReviewed)),
    );
    return pageOf(groups, isReviewed, limit, offset);
  },

  getPurchaseReview: ({ values: [invoice, sku], ...call }) =>
    productOf(findPurchase(call, invoice, sku)),

  getReviewTags: ({ values: [type] }) => reviewTags(type),

  sendProductReview: ({ values: [draft], now, ...call }) => {
    const { item, review } = findPurchase(call, draft.invoice_no, draft.sku);
    if (!(draft.rating >= 1 && draft.rating <= 5)) throw new Refusal('Pilih jumlah bintang');
    if (review?.is_changed) throw new Refusal('Ulasan ini tidak dapat diubah lagi');
    const { reviews } = call.state;
    const id =
      review?.review_product_id ?? 1 + Math.max(900_000, ...Object.keys(reviews).map(Number));
    reviews[id] = {
      review_product_id: id,
      url_key: item.url_key,
      customer_id: call.customerId,
      sales_order_item_id: item.sales_order_item_id,
      customer_name: nameOf(call.state, call.customerId),
      rating: draft.rating,
      description: draft.description,
      review_tags: draft.review_tags,
      review_images: draft.review_images,
      posted_at: timeText(now),
      review_comment: null,
      likes: review?.likes ?? 0,
      is_changed: Boolean(review),
    };
    return null;
  },

  sendServiceReview: ({ values: [{ invoice_no, rating }], state, customerId }) => {
    const isOwn = purchasesOf(state, customerId).some(
      ({ shipment }) => shipment.invoice_no === invoice_no,
    );
    if (!isOwn) throw new Refusal('Pesanan ini belum dapat diulas');
    state.serviceRatings[invoice_no] = rating;
    return null;
  },

  uploadReviewPhoto: ({ values: [{ image }] }) => ({ imageUrl: photoAddress(image) }),
  deleteReviewPhoto: ({ values: [{ images, index }] }) => ({
    images: images.filter((_, photoIndex) => photoIndex !== index),
  }),
} satisfies Answers;
