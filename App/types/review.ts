import {
  byKey,
  flag,
  type Id,
  id,
  list,
  maybe,
  number,
  orNull,
  type Read,
  record,
  text,
  word,
} from './readers';

export const ReviewTag = record({
  review_tag_id: maybe(id),
  tag_description: text,
});
export type ReviewTag = Read<typeof ReviewTag>;

export const ReviewImage = record({
  image_url: text,
});
export type ReviewImage = Read<typeof ReviewImage>;

export const ProductReview = record({
  review_product_id: id,
  customer_name: text,
  rating: number,
  posted_at: text,
  /** A number or its text. */
  like_count: number,
  is_customer_liked: flag,
  review_tags: list(ReviewTag),
  review_images: list(ReviewImage),
  description: text,
  /** The shop's reply. */
  review_comment: orNull(
    record({
      admin_user: record({
        firstname: text,
      }),
      created_at: text,
      comment: text,
    }),
  ),
});
export type ProductReview = Read<typeof ProductReview>;

/** All reviews, reviews with photos, or reviews with this number of stars. */
export type ReviewFilter = '' | 'have_images' | '5' | '4' | '3' | '2' | '1';

/** One page of a product's published reviews with its rating summary. */
export const ProductRatingSummary = record({
  urlKey: text,
  reviews: list(ProductReview),
  total: number,
  product_rating: record({
    average_rating: number,
    total: number,
    /** The number of reviews for each filter; the keys are "rate_" and the filter. */
    rating: byKey(number),
  }),
});
export type ProductRatingSummary = Read<typeof ProductRatingSummary>;

export interface ReviewLike {
  review_product_id: Id;
  action: 'like' | 'unlike';
}

/** A purchased product, with its review if there is one. */
export const ReviewableProduct = record({
  invoice_no: text,
  sku: text,
  product_name: text,
  url_key: text,
  image_url: text,
  rating: number,
  description: text,
  posted_at: orNull(text),
  review_tags: list(ReviewTag),
  review_images: list(ReviewImage),
  /** 0: the review can only be read. */
  is_editable: maybe(number),
});
export type ReviewableProduct = Read<typeof ReviewableProduct>;

export const ReviewService = record({
  invoice_no: text,
  rating: number,
});
export type ReviewService = Read<typeof ReviewService>;

/** The purchases from one store. */
export const ReviewGroup = record({
  store_name: text,
  /** When it is missing, the store's service can't be rated. */
  review_service: maybe(ReviewService),
  review_products: list(ReviewableProduct),
});
export type ReviewGroup = Read<typeof ReviewGroup>;

export const ReviewListPage = record({
  for: word<'product' | 'history'>(),
  total: number,
  reviews: list(ReviewGroup),
});
export type ReviewListPage = Read<typeof ReviewListPage>;

/** A review as the form sends it. */
export interface ReviewDraft {
  invoice_no: string;
  sku: string;
  rating: number;
  description: string;
  review_tags: ReviewTag[];
  review_images: ReviewImage[];
}

export interface SelectedProduct {
  invoiceNumber: string;
  sku: string;
  productName: string;
  imageUrl: string;
}

/** A purchase to be reviewed, or whose review is to be read. */
export interface ReviewTask {
  product: ReviewableProduct;
  /** 1 once the purchase has its review. */
  reviewed: 0 | 1;
  /** The stars for the store that it came from. */
  service?: ReviewService;
  storeName: string;
  /** Stars that were chosen before the form opened. */
  rating?: number;
}
