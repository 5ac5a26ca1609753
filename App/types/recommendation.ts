import type { ProductListItem } from './product';

export interface RecommendationQuery {
  user_id?: number | string;
  /** Where it will show: "home", "cart", "pcp-category-bu", "pcp-search" and the like. */
  page_type: string;
  data?: { urlPath?: string; level?: number; keyword?: string; sku?: string };
}

export interface RecommendedItem extends ProductListItem {
  /** Which strategy of the service chose it. */
  strategy_id?: string;
}

export interface RecommendationModule {
  /** Contains "recommend", "compliment" or "search". */
  module_name: string;
  module_id: string;
  data: RecommendedItem[];
}

export interface RecommendationAnswer {
  data_module: RecommendationModule[];
  /** Goes back unchanged with every event about this answer. */
  _journey_metadata: Record<string, unknown>;
}

/** Where a recommended product stands; it goes with every event about the product. */
export interface VariantRecommendationData {
  /** Who recommended it, such as "Vue"; without it the product is no recommendation. */
  variation?: string;
  types?: string;
  from?: string;
  moduleId?: string;
  moduleName?: string;
  journeyMetadata?: Record<string, unknown>;
  referrerPage?: string;
  strategyId?: string;
}
