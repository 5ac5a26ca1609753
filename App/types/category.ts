export interface CategoryNode {
  name: string;
  url_key: string;
  category_id: string;
  image?: string;
  children: CategoryNode[];
  /** The landing page of a brand or service. */
  dir?: string;
}

/** What the landing page of a brand shows. */
export interface CategoryData {
  name?: string;
  url_key?: string;
  category_id?: string;
  children?: CategoryNode[];
}

export interface CategoryRecommendation {
  customFields: { c_category_url: string };
  /** Names joined by ">". */
  categoryPath: string;
  imageUrl: string;
  productId?: string;
}

export interface PravoCategoryQuery {
  company_code: string;
  url_key: string;
}
