import { ProductListItem } from './product';
import { anything, type Id, id, list, maybe, type Read, record, text } from './readers';

export interface RecommendationQuery {
  user_id?: Id;
  /** Where it will show: "home", "cart", "pcp-category-bu", "pcp-search" and the like. */
  page_type: string;
  data?: { urlPath?: string; level?: number; keyword?: string; sku?: string };
}

export const RecommendedItem = record({
  ...ProductListItem.fields,
  /** Which strategy of the service chose it. */
  strategy_id: maybe(text),
});
export type RecommendedItem = Read<typeof RecommendedItem>;

export const RecommendationModule = record({
  /** Contains "recommend", "compliment" or "search". */
  module_name: text,
  module_id: maybe(id),
  data: list(RecommendedItem),
});
export type RecommendationModule = Read<typeof RecommendationModule>;

export const RecommendationAnswer = record({
  data_module: list(RecommendationModule),
  /** Goes back unchanged with every event about this answer. */
  _journey_metadata: maybe(anything),
});
export type RecommendationAnswer = Read<typeof RecommendationAnswer>;

/** Where a recommended product is shown; it goes with every event about the product. */
export interface RecommendationOrigin {
  /** Who recommended it, such as "Vue"; without it the product is no recommendation. */
  variation?: string;
  types?: string;
  from?: string;
  moduleId?: Id;
  moduleName?: string;
  journeyMetadata?: unknown;
  referrerPage?: string;
  strategyId?: string;
}
