import {
  Multivariants,
  Price,
  ProductAttribute,
  ProductEvent,
  ProductListItem,
  ProductPicture,
} from './product';
import { byKey, list, maybe, number, type Read, record, text } from './readers';

/** One variant of a product as the search service knows it. */
export const SearchHit = record({
  objectID: text,
  sku: text,
  name: text,
  url_key: text,
  brand: maybe(
    record({
      name: maybe(text),
    }),
  ),
  is_in_stock: maybe(number),
  images: maybe(list(ProductPicture)),
  prices: maybe(Price),
  attributes: maybe(list(ProductAttribute)),
  selling_price: maybe(number),
  /** By company code. */
  label: maybe(byKey(text)),
  multivariants: maybe(Multivariants),
  review: ProductListItem.fields.review,
  events: maybe(list(ProductEvent)),
  /** The couriers that bring the product at once, such as "gosend". */
  express_courier_provider: maybe(list(text)),
  /** The fast ways of the courier "gosend", such as "Sameday Delivery". */
  can_gosend: maybe(list(text)),
});
export type SearchHit = Read<typeof SearchHit>;

/** A hit with what the search service needs to know when the shopper opens it. */
export interface ListedHit extends SearchHit {
  /** The index that found it. */
  index: string;
  event: string;
  /** The query that found it, and the hit's place in its answer, from 1. */
  queryID?: string;
  position: number;
}

/** The hit that a product was found as. With it, a tap is reported to the search service. */
export type TrackedHit = Partial<ListedHit>;

/** A picture that the search service puts between the rows of products. */
export const SearchBanner = record({
  after_row: maybe(number),
  banner_image_url: maybe(text),
});
export type SearchBanner = Read<typeof SearchBanner>;

/** What the search service answers to one query. */
export const SearchAnswer = record({
  hits: list(SearchHit),
  nbHits: maybe(number),
  page: maybe(number),
  nbPages: maybe(number),
  hitsPerPage: maybe(number),
  queryID: maybe(text),
  /** How many products have a value, by attribute. */
  facets: maybe(byKey(byKey(number))),
  /** What the service's rules add. */
  userData: maybe(
    list(
      record({
        banner_mobile: maybe(list(SearchBanner)),
      }),
    ),
  ),
});
export type SearchAnswer = Read<typeof SearchAnswer>;
