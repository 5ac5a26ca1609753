import type { RefObject } from 'react';
import type { CategoryDetail } from '@/types/catalogue';
import type { ProductListItem } from '@/types/product';
import type { FilterAndSort } from './listQuery';

/** A list that can be scrolled to one of its products. */
interface ScrollableList {
  scrollToIndex(target: { index: number; viewPosition: number; animated: boolean }): unknown;
}

/** What a page with a product list passes to its filter and its sort picker. */
export interface CatalogueListContext {
  /** The filter and the sort picker scroll this list to its first product. */
  flatlist?: RefObject<ScrollableList | null>;
  handler: FilterAndSort;
  /** Reloads the list, even if the new values equal the old ones. */
  setHandler: (handler: FilterAndSort) => void;
  dataProduct?: { total: number; products: ProductListItem[] };
  fetchingProduct?: boolean;
  isFiltered?: boolean;
  dataCategoryDetail?: CategoryDetail | null;
  urlKey?: string;
  /** The keyword. */
  search?: string;
  /** The company's part of the path, such as "/orv". */
  buParam?: string;
}
