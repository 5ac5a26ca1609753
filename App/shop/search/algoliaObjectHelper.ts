import type { ProductListItem } from '@/types/product';
import type { SearchHit } from '@/types/search';

/** Makes it a type error to forget a field that both have. */
type SharedFields = Record<keyof SearchHit & keyof ProductListItem, unknown>;

/** A hit of the search service as the product cards know a product. */
export const algoliaObjectHelper = (hit: SearchHit): ProductListItem & SharedFields => ({
  name: hit.name,
  url_key: hit.url_key,
  brand: hit.brand,
  is_in_stock: hit.is_in_stock,
  variants: [
    {
      sku: hit.sku,
      label: hit.label?.NWK,
      images: hit.images,
      prices: hit.prices ? [hit.prices] : [],
      can_gosend: hit.can_gosend,
      attributes: hit.attributes,
    },
  ],
  multivariants: hit.multivariants,
  review: hit.review,
  events: hit.events,
});
