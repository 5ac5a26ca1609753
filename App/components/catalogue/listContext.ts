import type { CategoryDetail } from '@/types/catalogue';
import type { ListHandler } from './listQuery';

/** What a page with a product list hands to its filter and sort through the page's context. */
export interface CatalogueListContext {
  handler: ListHandler;
  /** Asks for the list anew, also with the same record. */
  setHandler: (handler: ListHandler) => void;
  fetchingProduct?: boolean;
  isFiltered?: boolean;
  dataCategoryDetail?: CategoryDetail | null;
  urlKey?: string;
  /** The keyword. */
  search?: string;
  /** The company's part of the path, such as "/orv". */
  buParam?: string;
}
