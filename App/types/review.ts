export interface ReviewTag {
  review_tag_id: number;
  tag_description: string;
}

export interface ReviewImage {
  image_url: string;
}

export interface ProductReview {
  review_product_id: number;
  customer_name: string;
  rating: number;
  posted_at: string;
  /** A number or its text. */
  like_count: number | string;
  is_customer_liked: boolean;
  review_tags: ReviewTag[];
  review_images: ReviewImage[];
  description: string;
  /** The shop's reply. */
  review_comment: {
    admin_user: { firstname: string };
    created_at: string;
    comment: string;
  } | null;
}

/** All reviews, those with photos, or those with so many stars. */
export type ReviewFilter = '' | 'have_images' | '5' | '4' | '3' | '2' | '1';

/** One page of a product's published reviews with its rating summary. */
export interface ProductRatingSummary {
  urlKey: string;
  reviews: ProductReview[];
  total: number;
  product_rating: {
    average_rating: number;
    total: number;
    rating: Record<`rate_${Exclude<ReviewFilter, ''>}`, number>;
  };
}

export interface ReviewLike {
  review_product_id: number;
  action: 'like' | 'unlike';
}

/** A purchased product, waiting for its review or with the review that was given. */
export interface ReviewableProduct {
  sales_order_item_id: number;
  invoice_no: string;
  sku: string;
  product_name: string;
  url_key: string;
  image_url: string;
  rating: number;
  description: string;
  posted_at: string | null;
  review_tags: ReviewTag[];
  review_images: ReviewImage[];
  /** 0: the review can only be read. */
  is_editable?: number;
}

export interface ReviewService {
  invoice_no: string;
  rating: number;
}

/** The purchases from one store. */
export interface ReviewGroup {
  store_name: string;
  review_service: ReviewService;
  review_products: ReviewableProduct[];
}

export interface ReviewListPage {
  for: 'product' | 'history';
  total: number;
  reviews: ReviewGroup[];
}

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
