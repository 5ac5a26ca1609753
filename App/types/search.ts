import type {
  Flag,
  Multivariants,
  Price,
  ProductAttribute,
  ProductEvent,
  ProductListItem,
  ProductPicture,
} from './product';

/** One variant of a product as the search service knows it. */
export interface SearchHit {
  objectID: string;
  sku: string;
  name: string;
  url_key: string;
  brand?: { name?: string };
  is_in_stock?: Flag;
  images?: ProductPicture[];
  prices?: Price;
  attributes?: ProductAttribute[];
  selling_price?: number;
  /** By company code. */
  label?: Partial<Record<string, string>>;
  multivariants?: Multivariants;
  review?: ProductListItem['review'];
  events?: ProductEvent[];
  /** The couriers that bring the product at once, such as "gosend". */
  express_courier_provider?: string[];
  /** The fast ways of the courier "gosend", such as "Sameday Delivery". */
  can_gosend?: string[];
}

/** A hit with what the search service needs to know when the shopper opens it. */
export interface ListedHit extends SearchHit {
  /** The index that found it. */
  index: string;
  event: string;
  /** The query that found it, and the hit's place in its answer, from 1. */
  queryID?: string;
  position: number;
}

export type TrackedHit = Partial<ListedHit>;

/** A picture that the search service puts between the rows of products. */
export interface SearchBanner {
  after_row?: number;
  banner_image_url?: string;
}

/** What the search service answers to one query. */
export interface SearchAnswer {
  hits: SearchHit[];
  nbHits?: number;
  page?: number;
  nbPages?: number;
  hitsPerPage?: number;
  queryID?: string;
  /** How many products have a value, by attribute. */
  facets?: Record<string, Record<string, number>>;
  /** What the service's rules add. */
  userData?: { banner_mobile?: SearchBanner[] }[];
}
